import type { RouteNode } from './routeNode';
import { screen } from './routeNode';

export const settingsRoutes: RouteNode[] = [
  screen('/setting/mine', 'setting.accountSetting', () => require('@/screens/account/profile/AccountPage').default),
  screen(
    '/setting/mine/username',
    'setting.username',
    () => require('@/screens/account/profile/UserNameSetting').default,
  ),
  screen('/setting/mine/password', 'setting.editPwd', () => require('@/screens/account/profile/EditPassword').default),
  screen('/setting/mine/email', 'setting.updateEmail', () => require('@/screens/account/profile/UpdateEmail').default),
  screen(
    '/setting/mine/account',
    'notice.accountsafe',
    () => require('@/screens/account/profile/AccountSafety').default,
  ),
  screen('/setting/mine/custom', 'account.common', () => require('@/screens/account/profile/CommonSetting').default),
  screen(
    '/setting/mine/logoff',
    'setting.accountLogoff',
    () => require('@/screens/account/profile/AccountLogoff').default,
  ),
  screen('/setting/more', 'setting.more', () => require('@/screens/account/more/MoreSetting').default),
  screen('/setting/share', 'setting.shareApp', () => require('@/screens/account/more/ShareApp').default),
  screen('/setting/feedback', 'setting.feedback', () => require('@/screens/account/more/FeedbackPage').default),
  screen('/login/terms', 'setting.terms', () => require('@/screens/account/more/TermsPage').default),
  screen(
    '/login/privacyPolicy',
    'setting.privacyPolicy',
    () => require('@/screens/account/more/PrivacyPolicyPage').default,
  ),
  screen('/setting/help-center', 'setting.help', () => require('@/screens/account/help/HelpCenter').default),
  screen('/setting/export-record', 'export.records', () => require('@/screens/account/exports/ExportRecords').default),
  screen('html-view', '', () => require('@/screens/account/login/HtmlView').default),
];
