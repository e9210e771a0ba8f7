import type { TextGroup } from '../columns';

export default {
  'directConnection.basicParams.compensate': ['Import compensation', '取电补偿', 'Compensación de consumo de red', 'Kompensacja poboru', 'Compensação de consumo da rede', 'Bezugskompensation', 'Compensazione prelievo', 'Kompenzace odběru', 'Vételezés kompenzálása', 'Uttagskompensering', 'Compensation du soutirage'],
  'directConnection.basicParams.powerLimit': ['Power limit', '功率限制', 'Límite de potencia', 'Limit mocy', 'Limite de potência', 'Leistungsgrenze', 'Limite di potenza', 'Limit výkonu', 'Teljesítménykorlát', 'Effektgräns', 'Limite de puissance'],
  'directConnection.basicParams.range': ['Value range', '取值范围', 'Valores admitidos', 'Zakres wartości', 'Valores permitidos', 'Wertebereich', 'Valori ammessi', 'Rozsah hodnot', 'Értéktartomány', 'Tillåtna värden', 'Valeurs admises'],
  'directConnection.basicParams.jointSOCProtect': ['On-grid SOC protection', '并网 SOC 保护', 'Protección SOC en red', 'Ochrona SOC on-grid', 'Proteção SOC em rede', 'SOC-Schutz im Netzbetrieb', 'Protezione SOC on-grid', 'Ochrana SOC v síťovém provozu', 'SOC-védelem hálózati üzemben', 'SOC-skydd i nätdrift', 'Protection SOC sur réseau'],
  'directConnection.basicParams.leaveSOCProtect': ['Off-grid SOC protection', '离网 SOC 保护', 'Protección SOC en modo aislado', 'Ochrona SOC off-grid', 'Proteção SOC em modo isolado', 'SOC-Schutz im Inselbetrieb', 'Protezione SOC off-grid', 'Ochrana SOC v ostrovním provozu', 'SOC-védelem szigetüzemben', 'SOC-skydd i ödrift', 'Protection SOC hors réseau'],
  'directConnection.basicParams.joinStop': ['On-grid DOD', '并网放电深度', 'DOD en red', 'DOD on-grid', 'DOD em rede', 'DOD im Netzbetrieb', 'DOD on-grid', 'DOD v síťovém provozu', 'DOD hálózati üzemben', 'DOD i nätdrift', 'DOD sur réseau'],
  'directConnection.basicParams.joinStopSOC': ['On-grid End SOC', '并网放电截止 SOC', 'SOC mínimo en red', 'Min. SOC on-grid', 'SOC final em rede', 'Min. SOC im Netzbetrieb', 'SOC finale on-grid', 'Min. SOC v síťovém provozu', 'Min. SOC hálózati üzemben', 'Min. SOC i nätdrift', 'SOC min. sur réseau'],
  'directConnection.basicParams.leaveStop': ['Off-Grid DOD', '离网放电深度', 'DOD en modo aislado', 'DOD off-grid', 'DOD em modo isolado', 'DOD im Inselbetrieb', 'DOD off-grid', 'DOD v ostrovním provozu', 'DOD szigetüzemben', 'DOD i ödrift', 'DOD hors réseau'],
  'directConnection.basicParams.leaveStopSOC': ['Off-Grid End SOC', '离网放电截止 SOC', 'SOC mínimo en modo aislado', 'Min. SOC off-grid', 'SOC final em modo isolado', 'Min. SOC im Inselbetrieb', 'SOC finale off-grid', 'Min. SOC v ostrovním provozu', 'Min. SOC szigetüzemben', 'Min. SOC i ödrift', 'SOC min. hors réseau'],
  'directConnection.basicParams.schedule': ['Progress', '进度', 'Progreso', 'Postęp', 'Progresso', 'Fortschritt', 'Avanzamento', 'Průběh', 'Előrehaladás', 'Förlopp', 'Progression'],
  'directConnection.basicParams.total': ['Total', '总数', 'Total', 'Łącznie', 'Total', 'Gesamt', 'Totale', 'Celkem', 'Összesen', 'Totalt', 'Total'],
  'directConnection.basicParams.success': ['Succeed', '成功', 'Correctos', 'Udane', 'Com êxito', 'Erfolgreich', 'Riusciti', 'Úspěšné', 'Sikeres', 'Lyckades', 'Réussis'],
  'directConnection.basicParams.failed': ['Fail', '失败', 'Fallidos', 'Nieudane', 'Com falha', 'Fehlgeschlagen', 'Non riusciti', 'Neúspěšné', 'Sikertelen', 'Misslyckades', 'Échoués'],
} satisfies TextGroup;
