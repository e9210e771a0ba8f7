import type { TextGroup } from '../columns';

export default {
  'directConnection.basicParams.compensate': ['Import compensation', '取电补偿', 'Compensación de consumo', 'Kompensacja poboru', 'Compensação de consumo', 'Bezugskompensation', 'Compensazione prelievo', 'Kompenzace odběru', 'Vételezés kompenzálása', 'Uttagskompensering', 'Compensation du soutirage'],
  'directConnection.basicParams.powerLimit': ['Power limit', '功率限制', 'Límite de potencia', 'Limit mocy', 'Limite de potência', 'Leistungsgrenze', 'Limite di potenza', 'Limit výkonu', 'Teljesítménykorlát', 'Effektgräns', 'Limite de puissance'],
  'directConnection.basicParams.range': ['Value range', '取值范围', 'Valores admitidos', 'Zakres wartości', 'Valores permitidos', 'Wertebereich', 'Valori ammessi', 'Rozsah hodnot', 'Értéktartomány', 'Tillåtna värden', 'Valeurs admises'],
  'directConnection.basicParams.jointSOCProtect': ['On-grid SOC protection', '并网 SOC 保护', 'Protección SOC en red', 'Ochrona SOC w pracy z siecią', 'Proteção SOC em rede', 'SOC-Schutz im Netzbetrieb', 'Protezione SOC in rete', 'Ochrana SOC při provozu se sítí', 'SOC-védelem hálózati üzemben', 'SOC-skydd på nätet', 'Protection SOC sur réseau'],
  'directConnection.basicParams.leaveSOCProtect': ['Off-grid SOC protection', '离网 SOC 保护', 'Protección SOC en aislada', 'Ochrona SOC w pracy off-grid', 'Proteção SOC em modo isolado', 'SOC-Schutz im Inselbetrieb', 'Protezione SOC off-grid', 'Ochrana SOC v ostrovním provozu', 'SOC-védelem szigetüzemben', 'SOC-skydd i ödrift', 'Protection SOC hors réseau'],
  'directConnection.basicParams.joinStop': ['On-grid DOD', '并网放电深度', 'DOD en red', 'DOD w pracy z siecią', 'DOD em rede', 'DOD im Netzbetrieb', 'DOD in rete', 'DOD při provozu se sítí', 'DOD hálózati üzemben', 'DOD på nätet', 'DOD sur réseau'],
  'directConnection.basicParams.joinStopSOC': ['On-grid End SOC', '并网放电截止 SOC', 'SOC final en red', 'Końcowy SOC w pracy z siecią', 'SOC final em rede', 'End-SOC im Netzbetrieb', 'SOC finale in rete', 'Konečný SOC při provozu se sítí', 'Záró SOC hálózati üzemben', 'Slut-SOC på nätet', 'SOC final sur réseau'],
  'directConnection.basicParams.leaveStop': ['Off-Grid DOD', '离网放电深度', 'DOD en aislada', 'DOD w pracy off-grid', 'DOD em modo isolado', 'DOD im Inselbetrieb', 'DOD off-grid', 'DOD v ostrovním provozu', 'DOD szigetüzemben', 'DOD i ödrift', 'DOD hors réseau'],
  'directConnection.basicParams.leaveStopSOC': ['Off-Grid End SOC', '离网放电截止 SOC', 'SOC final en aislada', 'Końcowy SOC w pracy off-grid', 'SOC final em modo isolado', 'End-SOC im Inselbetrieb', 'SOC finale off-grid', 'Konečný SOC v ostrovním provozu', 'Záró SOC szigetüzemben', 'Slut-SOC i ödrift', 'SOC final hors réseau'],
  'directConnection.basicParams.schedule': ['Progress', '进度', 'Progreso', 'Postęp', 'Progresso', 'Fortschritt', 'Avanzamento', 'Průběh', 'Folyamat', 'Förlopp', 'Progression'],
  'directConnection.basicParams.total': ['Total', '总数', 'Total', 'Łącznie', 'Total', 'Gesamt', 'Totale', 'Celkem', 'Összesen', 'Totalt', 'Total'],
  'directConnection.basicParams.success': ['Succeed', '成功', 'Correctos', 'Udane', 'Com êxito', 'Erfolgreich', 'Riusciti', 'Úspěšné', 'Sikeres', 'Lyckade', 'Réussis'],
  'directConnection.basicParams.failed': ['Fail', '失败', 'Fallidos', 'Nieudane', 'Falhados', 'Fehlgeschlagen', 'Non riusciti', 'Neúspěšné', 'Sikertelen', 'Misslyckade', 'Échoués'],
} satisfies TextGroup;
