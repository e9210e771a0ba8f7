import type { TextGroup } from '../columns';

export default {
  'manage.notice': ['Messages', '消息中心', 'Mensajes', 'Wiadomości', 'Mensagens', 'Nachrichten', 'Messaggi', 'Zprávy', 'Üzenetek', 'Meddelanden', 'Messages'],
  'manage.title': ['Manage', '管理', 'Gestionar', 'Zarządzaj', 'Gerir', 'Verwalten', 'Gestisci', 'Spravovat', 'Kezelés', 'Hantera', 'Gérer'],
} satisfies TextGroup;
