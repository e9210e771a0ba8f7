import type { TextGroup } from '../columns';

export default {
  'message.close': ['Close', '关闭', 'Cerrar', 'Zamknij', 'Fechar', 'Schließen', 'Chiudi', 'Zavřít', 'Bezárás', 'Stäng', 'Fermer'],
} satisfies TextGroup;
