import type { TextGroup } from '../columns';

export default {
  'past.year': ['Year', '年', 'Año', 'Rok', 'Ano', 'Jahr', 'Anno', 'Rok', 'Év', 'År', 'Année'],
  'past.month': ['Month', '月', 'Mes', 'Miesiąc', 'Mês', 'Monat', 'Mese', 'Měsíc', 'Hónap', 'Månad', 'Mois'],
  'past.day': ['Day', '日', 'Día', 'Dzień', 'Dia', 'Tag', 'Giorno', 'Den', 'Nap', 'Dag', 'Jour'],
  'past.toNow': ['Lifetime', '至今', 'Total', 'Łącznie', 'Total', 'Gesamt', 'Totale', 'Celkem', 'Összes', 'Totalt', 'Total'],
} satisfies TextGroup;
