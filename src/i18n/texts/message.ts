import type { TextGroup } from '../columns';

export default {
  'message.close': ['Close', '关闭', 'Cerrar', 'Zamknij', 'Fechar', 'Schließen', 'Chiudi', 'Zavřít', 'Bezárás', 'Stäng', 'Fermer'],
  'message.center.push': ['In the app', '消息中心推送', 'En la app', 'W aplikacji', 'Na app', 'In der App', 'Nell’app', 'V aplikaci', 'Az appban', 'I appen', 'Dans l’application'],
  'operator': ['Operator', '操作人', 'Usuario', 'Użytkownik', 'Utilizador', 'Benutzer', 'Utente', 'Uživatel', 'Felhasználó', 'Användare', 'Utilisateur'],
  'NotPush': ['Off', '不推送', 'Desactivado', 'Wyłączone', 'Desligado', 'Aus', 'Disattivato', 'Vypnuto', 'Ki', 'Av', 'Désactivé'],
  'AllPlants': ['All stations', '全部电站', 'Todas las plantas', 'Wszystkie instalacje', 'Todas as instalações', 'Alle Anlagen', 'Tutti gli impianti', 'Všechny elektrárny', 'Minden erőmű', 'Alla anläggningar', 'Toutes les installations'],
  'OnlyFollowedPlants': ['Followed stations only', '仅关注的电站', 'Solo plantas seguidas', 'Tylko obserwowane', 'Só instalações seguidas', 'Nur gemerkte Anlagen', 'Solo impianti seguiti', 'Jen sledované elektrárny', 'Követett erőművek', 'Bara följda anläggningar', 'Installations suivies'],
  'mail.push': ['By email', '邮件推送', 'Por correo', 'E-mailem', 'Por e-mail', 'Per E-Mail', 'Via e-mail', 'E-mailem', 'E-mailben', 'Via e-post', 'Par e-mail'],
} satisfies TextGroup;
