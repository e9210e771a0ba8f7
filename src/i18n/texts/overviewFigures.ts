import type { TextGroup } from '../columns';

export default {
  'overview.todayProfit': ['Revenue today', '今日收益', 'Ingresos hoy', 'Przychód dziś', 'Receita hoje', 'Erlös heute', 'Ricavi oggi', 'Výnos dnes', 'Mai bevétel', 'Intäkt idag', 'Revenus du jour'],
  'overview.monthProfit': ['Revenue this month', '本月收益', 'Ingresos este mes', 'Przychód w tym miesiącu', 'Receita este mês', 'Erlös diesen Monat', 'Ricavi del mese', 'Výnos tento měsíc', 'E havi bevétel', 'Intäkt denna månad', 'Revenus du mois'],
  'overview.totalProfit': ['Total revenue', '累计收益', 'Ingresos totales', 'Przychód łącznie', 'Receita total', 'Gesamterlös', 'Ricavi totali', 'Celkový výnos', 'Összes bevétel', 'Total intäkt', 'Revenus totaux'],
  'overview.systemCapacity': ['System capacity', '系统容量', 'Potencia instalada', 'Moc zainsta\u00ADlowana', 'Potência instalada', 'Instal\u00ADlierte Leistung', 'Potenza installata', 'Instalo\u00ADvaný výkon', 'Beépített teljesít\u00ADmény', 'Installerad effekt', 'Puissance installée'],
  'overview.batteryCapacity': ['Battery capacity', '电池容量', 'Capacidad de baterías', 'Pojemność baterii', 'Capacidade das baterias', 'Batterie\u00ADkapazität', 'Capacità batterie', 'Kapacita baterií', 'Akkumu\u00ADlátor-kapacitás', 'Batteri\u00ADkapacitet', 'Capacité des batteries'],
  'overview.stationCnt': ['Stations', '电站数量', 'Plantas', 'Instalacje', 'Instalações', 'Anlagen', 'Impianti', 'Elektrárny', 'Erőművek', 'Anlägg\u00ADningar', 'Installations'],
  'overview.onlineStations': ['Online', '在线', 'En línea', 'Online', 'Online', 'Online', 'Online', 'Online', 'Online', 'Online', 'En ligne'],
  'overview.offlineStations': ['Offline', '离线', 'Sin conexión', 'Offline', 'Offline', 'Offline', 'Offline', 'Offline', 'Offline', 'Offline', 'Hors ligne'],
  'overview.faultStations': ['Fault', '故障', 'Con fallo', 'Awaria', 'Com falha', 'Gestört', 'In guasto', 'S poruchou', 'Hibás', 'Fel', 'En défaut'],
  'overview.treeEquals': ['Trees planted', '等效植树', 'Árboles plantados', 'Posadzone drzewa', 'Árvores plantadas', 'Bäume (Äquivalent)', 'Alberi piantati', 'Vysazené stromy', 'Elültetett fák', 'Planterade träd', 'Équivalent en arbres'],
  'overview.coalReduction': ['Coal saved', '节约煤炭', 'Carbón ahorrado', 'Zaoszczę\u00ADdzony węgiel', 'Carvão poupado', 'Eingesparte Kohle', 'Carbone risparmiato', 'Ušetřené uhlí', 'Megtaka\u00ADrított szén', 'Sparat kol', 'Charbon économisé'],
  'overview.monthGeCapacity': ['E-this month', '本月发电', 'Producción del mes', 'Produkcja w tym miesiącu', 'Produção do mês', 'Erzeugung Monat', 'Produzione del mese', 'Výroba tento měsíc', 'E havi termelés', 'Produktion denna månad', 'Production du mois'],
  'overview.emptyDevice': ['This station has no devices yet', '您当前电站暂未添加任何设备', 'Esta planta aún no tiene dispositivos', 'Ta instalacja nie ma jeszcze urządzeń', 'Esta instalação ainda não tem dispositivos', 'Diese Anlage hat noch keine Geräte', 'Questo impianto non ha ancora dispositivi', 'Tato elektrárna zatím nemá žádná zařízení', 'Ehhez az erőműhöz még nincs eszköz', 'Anläggningen har inga enheter än', 'Cette installation n’a pas encore d’appareil'],
  'overview.yearGeCapacity': ['E-this year', '本年发电', 'Producción del año', 'Produkcja w tym roku', 'Produção do ano', 'Erzeugung Jahr', 'Produzione dell’anno', 'Výroba letos', 'Idei termelés', 'Produktion i år', 'Production de l’année'],
} satisfies TextGroup;
