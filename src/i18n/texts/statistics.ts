import type { TextGroup } from '../columns';

export default {
  'statistics.station.PV_INCOME': ['PV revenue', '光伏收益', 'Ingresos FV', 'Przychód z PV', 'Receita FV', 'PV-Erlös', 'Ricavi FV', 'Výnos z FV', 'Napelemes bevétel', 'Solelsintäkt', 'Revenus PV'],
  'statistics.station.LOAD_POWER': ['Other consumption', '其他用电', 'Otros consumos', 'Pozostałe zużycie', 'Outros consumos', 'Übriger Verbrauch', 'Altri consumi', 'Ostatní spotřeba', 'Egyéb fogyasztás', 'Övrig förbrukning', 'Autre consommation'],
  'statistics.station.CP_CHARGER_OUT_POWER': ['EV charger', '充电桩', 'Cargador de VE', 'Ładowarka', 'Carregador de VE', 'Wallbox', 'Wallbox', 'Nabíječka EV', 'EV-töltő', 'Laddbox', 'Borne de recharge'],
  'statistics.station.total_THIRD_PART_POWER': ['Third-party production', '第三方发电', 'Producción de terceros', 'Produkcja innych źródeł', 'Produção de terceiros', 'Fremderzeugung', 'Produzione altre fonti', 'Výroba jiných zdrojů', 'Külső termelés', 'Extern produktion', 'Production tierce'],
  'statistics.station.THIRD_PART_POWER': ['Other producers', '其他发电', 'Otros productores', 'Inne źródła', 'Outros produtores', 'Andere Erzeuger', 'Altre fonti', 'Ostatní zdroje', 'Egyéb termelők', 'Övriga energikällor', 'Autres producteurs'],
  'statistics.station.DIESEL_GENERATOR_POWER': ['Diesel generator', '柴油发电机', 'Generador diésel', 'Agregat', 'Gerador a gasóleo', 'Dieselgenerator', 'Generatore diesel', 'Dieselový generátor', 'Dízelgenerátor', 'Dieselgenerator', 'Groupe électrogène'],
} satisfies TextGroup;
