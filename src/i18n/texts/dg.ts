import type { TextGroup } from '../columns';

export default {
  'dg.deviceState.normal': ['Normal', '正常', 'Normal', 'Działa', 'Normal', 'Normal', 'Normale', 'V pořádku', 'Rendben', 'Normal', 'Normal'],
  'dg.deviceState.abnormal': ['Fault', '故障', 'Fallo', 'Awaria', 'Falha', 'Störung', 'Guasto', 'Porucha', 'Hiba', 'Fel', 'Défaut'],
  'dg.ratedPower': ['Rated power', '额定功率', 'Potencia nominal', 'Moc znamionowa', 'Potência nominal', 'Nennleistung', 'Potenza nominale', 'Jmenovitý výkon', 'Névleges teljesítmény', 'Märkeffekt', 'Puissance nominale'],
  'dg.accessedMethod': ['Connection point', '接入方式', 'Punto de conexión', 'Sposób podłączenia', 'Ponto de ligação', 'Anschlussart', 'Punto di connessione', 'Způsob připojení', 'Csatlakozási mód', 'Anslutningspunkt', 'Mode de raccordement'],
  'dg.frequency': ['Frequency', '频率', 'Frecuencia', 'Częstotliwość', 'Frequência', 'Frequenz', 'Frequenza', 'Frekvence', 'Frekvencia', 'Frekvens', 'Fréquence'],
  'dg.powerFactor': ['Power factor', '功率因数', 'Factor de potencia', 'Współczynnik mocy', 'Fator de potência', 'Leistungsfaktor', 'Fattore di potenza', 'Účiník', 'Teljesítménytényező', 'Effektfaktor', 'Facteur de puissance'],
  'dg.currentPower': ['Current power', '当前功率', 'Potencia actual', 'Aktualna moc', 'Potência atual', 'Aktuelle Leistung', 'Potenza attuale', 'Aktuální výkon', 'Pillanatnyi teljesítmény', 'Aktuell effekt', 'Puissance actuelle'],
  'dg.dayGe': ['Production today', '日发电量', 'Producción hoy', 'Produkcja dziś', 'Produção hoje', 'Erzeugung heute', 'Produzione oggi', 'Výroba dnes', 'Mai termelés', 'Produktion idag', 'Production du jour'],
  'dg.totalGe': ['Total production', '累计发电量', 'Producción total', 'Produkcja łącznie', 'Produção total', 'Gesamt\u00ADerzeugung', 'Produzione totale', 'Celková výroba', 'Összes termelés', 'Total produktion', 'Production totale'],
  'dg.dailyRunningTime': ['Running time today', '今日运行时长', 'Tiempo en marcha hoy', 'Czas pracy dziś', 'Funcionamento hoje', 'Betriebszeit heute', 'Funzionamento oggi', 'Doba provozu dnes', 'Mai üzemidő', 'Drifttid idag', 'Fonctionnement du jour'],
  'dg.totalRunningTime': ['Total running time', '累计运行时长', 'Tiempo total en marcha', 'Łączny czas pracy', 'Funcionamento total', 'Gesamte Betriebszeit', 'Funzionamento totale', 'Celková doba provozu', 'Összes üzemidő', 'Total drifttid', 'Fonctionnement total'],
  'dg.voltage': ['Voltage (V)', '电压（V）', 'Tensión (V)', 'Napięcie (V)', 'Tensão (V)', 'Spannung (V)', 'Tensione (V)', 'Napětí (V)', 'Feszültség (V)', 'Spänning (V)', 'Tension (V)'],
  'dg.current': ['Current (A)', '电流（A）', 'Corriente (A)', 'Prąd (A)', 'Corrente (A)', 'Strom (A)', 'Corrente (A)', 'Proud (A)', 'Áram (A)', 'Ström (A)', 'Courant (A)'],
  'dg.power': ['Power (kVA)', '功率（kVA）', 'Potencia (kVA)', 'Moc (kVA)', 'Potência (kVA)', 'Leistung (kVA)', 'Potenza (kVA)', 'Výkon (kVA)', 'Teljesítmény (kVA)', 'Effekt (kVA)', 'Puissance (kVA)'],
  'dg.LL': ['Line voltage (V)', '线电压（V）', 'Tensión de línea (V)', 'Napięcie międzyfazowe (V)', 'Tensão composta (V)', 'Leiterspannung (V)', 'Tensione concatenata (V)', 'Sdružené napětí (V)', 'Vonali feszültség (V)', 'Huvudspänning (V)', 'Tension composée (V)'],
} satisfies TextGroup;
