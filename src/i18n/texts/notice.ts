import type { TextGroup } from '../columns';

export default {
  'notice.accountsafe': ['Account and security', '账号与安全', 'Cuenta y seguridad', 'Konto i bezpieczeństwo', 'Conta e segurança', 'Konto und Sicherheit', 'Account e sicurezza', 'Účet a zabezpečení', 'Fiók és biztonság', 'Konto och säkerhet', 'Compte et sécurité'],
  'notice.setting': ['Notifications', '通知设置', 'Notificaciones', 'Powiadomienia', 'Notificações', 'Benachrichtigungen', 'Notifiche', 'Oznámení', 'Értesítések', 'Aviseringar', 'Notifications'],
  'notice.warnLanguage': ['Notification language', '推送语言', 'Idioma de las notificaciones', 'Język powiadomień', 'Idioma das notificações', 'Sprache der Benachrichtigungen', 'Lingua delle notifiche', 'Jazyk oznámení', 'Értesítések nyelve', 'Språk för aviseringar', 'Langue des notifications'],
  'notice.noMind': ['Do not remind me again', '不再提醒', 'No volver a mostrar', 'Nie przypominaj ponownie', 'Não voltar a mostrar', 'Nicht mehr erinnern', 'Non ricordarmelo più', 'Už nepřipomínat', 'Ne emlékeztessen többet', 'Påminn mig inte igen', 'Ne plus me le rappeler'],
} satisfies TextGroup;
