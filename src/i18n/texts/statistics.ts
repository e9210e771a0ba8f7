import type { TextGroup } from '../columns';

export default {
  'statistics.station.PV_INCOME': ['PV revenue', '光伏收益', 'Ingresos FV', 'Przychód z PV', 'Receita FV', 'PV-Ertrag', 'Ricavi FV', 'Výnos z FV', 'Napelemes bevétel', 'Solelsintäkt', 'Revenus PV'],
} satisfies TextGroup;
