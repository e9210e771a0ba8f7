import type { TextGroup } from '../columns';

export default {
  'directConnection.gridControl.protection': ['Protection', '保护参数', 'Protección', 'Zabezpieczenia', 'Proteção', 'Schutz', 'Protezione', 'Ochrana', 'Védelem', 'Skydd', 'Protection'],
  'directConnection.gridControl.connection': ['Grid connection', '连接参数', 'Conexión a red', 'Połączenie z siecią', 'Ligação à rede', 'Netzzuschaltung', 'Connessione alla rete', 'Připojení k síti', 'Hálózati csatlakozás', 'Nätinkoppling', 'Connexion au réseau'],
  'directConnection.gridControl.controller': ['Reactive power', '无功控制', 'Potencia reactiva', 'Moc bierna', 'Potência reativa', 'Blindleistung', 'Potenza reattiva', 'Jalový výkon', 'Meddő teljesítmény', 'Reaktiv effekt', 'Puissance réactive'],
  'directConnection.gridControl.voltagePU': ['Voltage P(U)', '电压 P(U)', 'Tensión P(U)', 'Napięcie P(U)', 'Tensão P(U)', 'Spannung P(U)', 'Tensione P(U)', 'Napětí P(U)', 'Feszültség P(U)', 'Spänning P(U)', 'Tension P(U)'],
  'directConnection.gridControl.frequencyFP': ['Frequency P(f)', '频率 P(f)', 'Frecuencia P(f)', 'Częstotliwość P(f)', 'Frequência P(f)', 'Frequenz P(f)', 'Frequenza P(f)', 'Frekvence P(f)', 'Frekvencia P(f)', 'Frekvens P(f)', 'Fréquence P(f)'],
  'directConnection.gridControl.LVRT': ['Low-voltage ride-through', '低电压穿越', 'Soporte de huecos (LVRT)', 'Przetrwanie zapadu napięcia (LVRT)', 'Suporte a cavas (LVRT)', 'Unterspannungs\u00ADdurchfahren (LVRT)', 'Tenuta ai buchi (LVRT)', 'Překlenutí podpětí (LVRT)', 'Feszültségletörés átvészelése (LVRT)', 'Underspänningstålighet (LVRT)', 'Tenue aux creux (LVRT)'],
} satisfies TextGroup;
