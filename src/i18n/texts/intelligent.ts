import type { TextGroup } from '../columns';

export default {
  'intelligent.mode': ['Smart mode', '智能模式', 'Modo inteligente', 'Tryb inteligentny', 'Modo inteligente', 'Smart-Modus', 'Modalità smart', 'Chytrý režim', 'Okos mód', 'Smart läge', 'Mode intelligent'],
} satisfies TextGroup;
