import type { TextGroup } from '../columns';

export default {
  'clever.title': ['API Topic generator', 'API 主题生成器', 'Generador de temas de API', 'Generator tematów API', 'Gerador de tópicos de API', 'API-Topic-Generator', 'Generatore di topic API', 'Generátor témat API', 'API-témagenerátor', 'Generator för API-ämnen', 'Générateur de sujets API'],
} satisfies TextGroup;
