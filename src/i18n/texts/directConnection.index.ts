import type { TextGroup } from '../columns';

export default {
  'directConnection.index.safetyCode': ['Grid code', '安规', 'Código de red', 'Norma sieciowa', 'Código de rede', 'Netzcode', 'Codice di rete', 'Síťová norma', 'Hálózati szabvány', 'Nätkod', 'Norme réseau'],
  'directConnection.index.standardPower': ['Rated power', '额定功率', 'Potencia nominal', 'Moc znamionowa', 'Potência nominal', 'Nennleistung', 'Potenza nominale', 'Jmenovitý výkon', 'Névleges teljesítmény', 'Märkeffekt', 'Puissance nominale'],
  'directConnection.index.inverterModel': ['Inverter model', '逆变器型号', 'Modelo de inversor', 'Model falownika', 'Modelo do inversor', 'Wechselrichtermodell', 'Modello inverter', 'Model střídače', 'Inverter modellje', 'Växelriktarmodell', 'Modèle d’onduleur'],
  'directConnection.index.BMSStatus': ['BMS communication', 'BMS 通讯状态', 'Comunicación BMS', 'Komunikacja BMS', 'Comunicação BMS', 'BMS-Kommunikation', 'Comunicazione BMS', 'Komunikace BMS', 'BMS-kommunikáció', 'BMS-kommunikation', 'Communication BMS'],
  'directConnection.index.meterStatus': ['Meter communication', '电表通讯状态', 'Comunicación del contador', 'Komunikacja licznika', 'Comunicação do contador', 'Zählerkommunikation', 'Comunicazione contatore', 'Komunikace elektroměru', 'Mérőkommunikáció', 'Mätarkommunikation', 'Communication du compteur'],
  'directConnection.index.OnGridUnbalancedOutput': ['Unbalanced on-grid output', '并网不平衡输出', 'Salida desequilibrada en red', 'Asymetryczne wyjście on-grid', 'Saída desequilibrada em rede', 'Unsymmetrische Netzeinspeisung', 'Uscita squilibrata on-grid', 'Nesymetrický výstup v síťovém provozu', 'Aszimmetrikus hálózati kimenet', 'Osymmetrisk inmatning', 'Injection déséquilibrée'],
  'directConnection.index.exportLimit': ['Export limit', '防逆流', 'Límite de inyección', 'Limit eksportu', 'Limite de injeção', 'Einspeisebegrenzung', 'Limite di immissione', 'Limit přetoků', 'Betáplálási korlát', 'Inmatningsgräns', 'Limite d’injection'],
  'directConnection.index.CTratio': ['CT ratio', 'CT 变比', 'Relación del CT', 'Przekładnia CT', 'Relação do TC', 'Wandlerverhältnis', 'Rapporto TA', 'Převod CT', 'CT-áttétel', 'CT-omsättning', 'Rapport TC'],
  'directConnection.index.gridType': ['Grid type', '电网类型', 'Tipo de red', 'Typ sieci', 'Tipo de rede', 'Netztyp', 'Tipo di rete', 'Typ sítě', 'Hálózat típusa', 'Nättyp', 'Type de réseau'],
  'directConnection.index.open': ['On', '开启', 'Activado', 'Włączone', 'Ligado', 'Ein', 'Attivato', 'Zapnuto', 'Be', 'På', 'Activé'],
  'directConnection.index.Delta': ['Delta', '三相三线', 'Triángulo', 'Trójkąt', 'Triângulo', 'Dreieck', 'Triangolo', 'Trojúhelník', 'Delta', 'Delta', 'Triangle'],
  'directConnection.index.Wye': ['Wye', '三相四线', 'Estrella', 'Gwiazda', 'Estrela', 'Stern', 'Stella', 'Hvězda', 'Csillag', 'Stjärna', 'Étoile'],
  'directConnection.index.quit': ['Exit', '退出', 'Salir', 'Wyjdź', 'Sair', 'Beenden', 'Esci', 'Ukončit', 'Kilépés', 'Avsluta', 'Quitter'],
  'directConnection.index.quitTip': ['Are you sure to exit the "Device direct connection"?', '确定退出“设备直连”吗？', '¿Salir de la conexión local?', 'Zakończyć połączenie bezpośrednie?', 'Sair da ligação local?', 'Direktverbindung beenden?', 'Uscire dalla connessione diretta?', 'Ukončit přímé připojení?', 'Kilép a közvetlen kapcsolatból?', 'Avsluta direktanslutningen?', 'Quitter la connexion directe ?'],
  'directConnection.index.batteryModel': ['Battery model', '电池型号', 'Modelo de batería', 'Model baterii', 'Modelo da bateria', 'Batteriemodell', 'Modello batteria', 'Model baterie', 'Akkumulátor modellje', 'Batterimodell', 'Modèle de batterie'],
  'directConnection.index.workMode': ['Work mode', '工作模式', 'Modo de trabajo', 'Tryb pracy', 'Modo de trabalho', 'Betriebsart', 'Modalità di lavoro', 'Provozní režim', 'Üzemmód', 'Driftläge', 'Mode de fonctionnement'],
  'directConnection.index.feedInGrid': ['Export share', '馈网比例', 'Porcentaje de inyección', 'Udział oddawany do sieci', 'Percentagem de injeção', 'Einspeiseanteil', 'Quota immessa in rete', 'Podíl dodávky do sítě', 'Betáplálás aránya', 'Inmatningsandel', 'Part injectée'],
} satisfies TextGroup;
