import type { TextGroup } from '../columns';

export default {
  'warn.title': ['Alarms', '告警', 'Alarmas', 'Alarmy', 'Alarmes', 'Alarme', 'Allarmi', 'Alarmy', 'Riasztások', 'Larm', 'Alarmes'],
  'warn.alarmDetail': ['Alarm details', '告警详情', 'Detalles de la alarma', 'Szczegóły alarmu', 'Detalhes do alarme', 'Alarmdetails', 'Dettagli allarme', 'Podrobnosti alarmu', 'Riasztás részletei', 'Larmdetaljer', 'Détails de l’alarme'],
  'warn.warnType': ['Alarm type', '告警类型', 'Tipo de alarma', 'Rodzaj alarmu', 'Tipo de alarme', 'Alarmart', 'Tipo di allarme', 'Typ alarmu', 'Riasztás típusa', 'Larmtyp', 'Type d’alarme'],
  'warn.alarmType': ['Alarm type', '告警类型', 'Tipo de alarma', 'Rodzaj alarmu', 'Tipo de alarme', 'Alarmart', 'Tipo di allarme', 'Typ alarmu', 'Riasztás típusa', 'Larmtyp', 'Type d’alarme'],
  'warn.alarmStatus': ['Alarm status', '告警状态', 'Estado de la alarma', 'Stan alarmu', 'Estado do alarme', 'Alarmstatus', 'Stato allarme', 'Stav alarmu', 'Riasztás állapota', 'Larmstatus', 'État de l’alarme'],
  'warn.beginAlarmTime': ['Started', '发生时间', 'Inicio', 'Początek', 'Início', 'Beginn', 'Inizio', 'Začátek', 'Kezdete', 'Började', 'Début'],
  'warn.endAlarmTime': ['Cleared', '恢复时间', 'Fin', 'Koniec', 'Fim', 'Behoben', 'Fine', 'Konec', 'Megszűnt', 'Upphörde', 'Fin'],
  'warn.protect': ['Protection', '保护', 'Protección', 'Zabezpieczenie', 'Proteção', 'Schutz', 'Protezione', 'Ochrana', 'Védelem', 'Skydd', 'Protection'],
  'warn.dateTime': ['Date', '日期', 'Fecha', 'Data', 'Data', 'Datum', 'Data', 'Datum', 'Dátum', 'Datum', 'Date'],
  'warn.currentAlarm': ['Active', '当前告警', 'Activas', 'Aktywne', 'Ativos', 'Aktiv', 'Attivi', 'Aktivní', 'Aktív', 'Aktiva', 'En cours'],
  'warn.historyAlarm': ['Past', '历史告警', 'Anteriores', 'Zakończone', 'Anteriores', 'Vergangen', 'Passati', 'Minulé', 'Korábbi', 'Tidigare', 'Passées'],
  'warn.happen': ['Occurred', '发生', 'Ocurrió', 'Wystąpił', 'Ocorreu', 'Aufgetreten', 'Rilevato', 'Vznikl', 'Bekövetkezett', 'Inträffade', 'Survenue'],
  'warn.searchText': ['Station, serial number or owner’s email', '电站名/SN/业主邮箱', 'Planta, número de serie o correo del propietario', 'Instalacja, numer seryjny lub e-mail właściciela', 'Instalação, número de série ou e-mail do proprietário', 'Anlage, Seriennummer oder E-Mail des Betreibers', 'Impianto, numero di serie o e-mail del proprietario', 'Elektrárna, sériové číslo nebo e-mail majitele', 'Erőmű, sorozatszám vagy tulajdonos e-mailje', 'Anläggning, serienummer eller ägarens e-post', 'Installation, numéro de série ou e-mail du propriétaire'],
  'warn.basicInfo': ['Information', '基本信息', 'Información', 'Informacje', 'Informações', 'Informationen', 'Informazioni', 'Informace', 'Adatok', 'Information', 'Informations'],
  'warn.alarmName': ['Alarm', '告警名称', 'Alarma', 'Alarm', 'Alarme', 'Alarm', 'Allarme', 'Alarm', 'Riasztás', 'Larm', 'Alarme'],
  'warn.reasonDesc': ['Possible cause', '可能原因', 'Causa posible', 'Możliwa przyczyna', 'Causa possível', 'Mögliche Ursache', 'Possibile causa', 'Možná příčina', 'Lehetséges ok', 'Möjlig orsak', 'Cause possible'],
  'warn.handDesc': ['What to do', '处理建议', 'Qué hacer', 'Co zrobić', 'O que fazer', 'Was tun', 'Cosa fare', 'Co dělat', 'Teendő', 'Åtgärd', 'Que faire'],
  'warn.alarmTypeError': ['Error', '故障', 'Error', 'Błąd', 'Erro', 'Fehler', 'Errore', 'Chyba', 'Hiba', 'Fel', 'Erreur'],
  'warn.alarmTypeWarning': ['Warning', '警告', 'Advertencia', 'Ostrzeżenie', 'Aviso', 'Warnung', 'Avviso', 'Varování', 'Figyelmeztetés', 'Varning', 'Avertissement'],
  'warn.alarmTypeInfo': ['Information', '提示', 'Información', 'Informacja', 'Informação', 'Information', 'Informazione', 'Informace', 'Információ', 'Information', 'Information'],
} satisfies TextGroup;
