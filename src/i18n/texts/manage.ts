import type { TextGroup } from '../columns';

export default {
  'manage.notice': ['Messages', '消息中心', 'Mensajes', 'Wiadomości', 'Mensagens', 'Nachrichten', 'Messaggi', 'Zprávy', 'Üzenetek', 'Meddelanden', 'Messages'],
} satisfies TextGroup;
