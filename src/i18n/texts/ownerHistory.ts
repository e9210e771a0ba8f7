import type { TextGroup } from '../columns';

export default {
  'ownerHistory.income': ['Revenue', '收益', 'Ingresos', 'Przychód', 'Receita', 'Erlös', 'Ricavi', 'Výnos', 'Bevétel', 'Intäkt', 'Revenus'],
} satisfies TextGroup;
