import type { TextGroup } from '../columns';

export default {
  'noData': ['No data', '暂无数据', 'Sin datos', 'Brak danych', 'Sem dados', 'Keine Daten', 'Nessun dato', 'Žádná data', 'Nincs adat', 'Inga data', 'Aucune donnée'],
  'cancel': ['Cancel', '取消', 'Cancelar', 'Anuluj', 'Cancelar', 'Abbrechen', 'Annulla', 'Zrušit', 'Mégse', 'Avbryt', 'Annuler'],
  'confirm': ['Confirm', '确认', 'Confirmar', 'Potwierdź', 'Confirmar', 'Bestätigen', 'Conferma', 'Potvrdit', 'Megerősítés', 'Bekräfta', 'Confirmer'],
  'sure': ['OK', '确定', 'Aceptar', 'OK', 'OK', 'OK', 'OK', 'OK', 'OK', 'OK', 'OK'],
  'starttime': ['Start time', '开始时间', 'Hora de inicio', 'Początek', 'Hora de início', 'Startzeit', 'Ora di inizio', 'Začátek', 'Kezdés', 'Starttid', 'Heure de début'],
  'endtime': ['End time', '结束时间', 'Hora de fin', 'Koniec', 'Hora de fim', 'Endzeit', 'Ora di fine', 'Konec', 'Befejezés', 'Sluttid', 'Heure de fin'],
  'toText': ['to', '至', 'a', 'do', 'a', 'bis', 'a', 'až', '–', 'till', '–'],
  'languageCode': ['Language', '语言', 'Idioma', 'Język', 'Idioma', 'Sprache', 'Lingua', 'Jazyk', 'Nyelv', 'Språk', 'Langue'],
  'emailRepeatError': ['The two emails do not match', '两次输入的邮箱不一致', 'Los dos correos no coinciden', 'Adresy e-mail się różnią', 'Os dois e-mails não coincidem', 'Die E-Mail-Adressen stimmen nicht überein', 'Le due e-mail non coincidono', 'E-maily se neshodují', 'A két e-mail-cím nem egyezik', 'E-postadresserna stämmer inte överens', 'Les deux adresses e-mail ne correspondent pas'],
  'reserveDecimalPlaces': ['Decimal places: at most xxx', '最多保留 xxx 位小数', 'Decimales: máximo xxx', 'Miejsca po przecinku: najwyżej xxx', 'Casas decimais: no máximo xxx', 'Nachkommastellen: höchstens xxx', 'Decimali: al massimo xxx', 'Desetinná místa: nejvýše xxx', 'Tizedesjegyek: legfeljebb xxx', 'Decimaler: högst xxx', 'Décimales : maximum xxx'],
  remind: ['Note', '提示', 'Aviso', 'Uwaga', 'Aviso', 'Hinweis', 'Avviso', 'Upozornění', 'Figyelem', 'Information', 'Information'],
  'totalText': ['Total', '共', 'Total', 'Łącznie', 'Total', 'Insgesamt', 'Totale', 'Celkem', 'Összesen', 'Totalt', 'Total'],
  'successText': ['Succeeded', '成功', 'Correcto', 'Udane', 'Concluído', 'Erfolgreich', 'Riuscito', 'Úspěšné', 'Sikeres', 'Lyckades', 'Réussi'],
  'failedText': ['Failed', '失败', 'Fallido', 'Nieudane', 'Falhou', 'Fehlgeschlagen', 'Non riuscito', 'Neúspěšné', 'Sikertelen', 'Misslyckades', 'Échec'],
  '网络连接已断开，请检查网络连接后重试': ['The internet connection was lost. Please check it and try again.', '网络连接已断开，请检查网络连接后重试', 'Se ha perdido la conexión a internet. Compruébala e inténtalo de nuevo.', 'Utracono połączenie z internetem. Sprawdź je i spróbuj ponownie.', 'A ligação à Internet foi perdida. Verifique-a e tente de novo.', 'Die Internetverbindung wurde getrennt. Bitte prüfen und erneut versuchen.', 'La connessione a Internet è stata persa. Controllala e riprova.', 'Připojení k internetu bylo přerušeno. Zkontrolujte ho a zkuste to znovu.', 'Megszakadt az internetkapcsolat. Ellenőrizze, majd próbálja újra.', 'Internetanslutningen bröts. Kontrollera den och försök igen.', 'La connexion Internet a été perdue. Vérifiez-la et réessayez.'],
  'note': ['Note', '提示', 'Nota', 'Uwaga', 'Nota', 'Hinweis', 'Nota', 'Poznámka', 'Tájékoztatás', 'Information', 'Remarque'],
} satisfies TextGroup;
