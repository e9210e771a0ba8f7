import type { TextGroup } from '../columns';

export default {
  'past.year': ['Year', '年', 'Año', 'Rok', 'Ano', 'Jahr', 'Anno', 'Rok', 'Év', 'År', 'Année'],
  'past.month': ['Month', '月', 'Mes', 'Miesiąc', 'Mês', 'Monat', 'Mese', 'Měsíc', 'Hónap', 'Månad', 'Mois'],
  'past.day': ['Day', '日', 'Día', 'Dzień', 'Dia', 'Tag', 'Giorno', 'Den', 'Nap', 'Dag', 'Jour'],
  'past.toNow': ['Lifetime', '至今', 'Total', 'Łącznie', 'Total', 'Gesamt', 'Totale', 'Celkem', 'Összes', 'Totalt', 'Total'],
  'past.hour': ['Hour', '时', 'Hora', 'Godzina', 'Hora', 'Stunde', 'Ora', 'Hodina', 'Óra', 'Timme', 'Heure'],
  'past.minute': ['Minute', '分', 'Minuto', 'Minuta', 'Minuto', 'Minute', 'Minuto', 'Minuta', 'Perc', 'Minut', 'Minute'],
  'past.second': ['Second', '秒', 'Segundo', 'Sekunda', 'Segundo', 'Sekunde', 'Secondo', 'Sekunda', 'Másodperc', 'Sekund', 'Seconde'],
  'past.previous': ['Earlier', '上一时段', 'Anterior', 'Wcześniej', 'Anterior', 'Früher', 'Precedente', 'Dříve', 'Korábbi', 'Tidigare', 'Précédent'],
  'past.next': ['Later', '下一时段', 'Siguiente', 'Później', 'Seguinte', 'Später', 'Successivo', 'Později', 'Későbbi', 'Senare', 'Suivant'],
} satisfies TextGroup;
