import appTheme from '@/theme/appTheme';
import type { RouteNode } from './routeNode';
import { screen } from './routeNode';

export const settingsRoutes: RouteNode[] = [
  screen('/setting/mine', 'setting.accountSetting'),
  screen('/setting/mine/username', 'setting.username'),
  screen('/setting/mine/password', 'setting.editPwd'),
  screen('/setting/mine/email', 'setting.updateEmail'),
  screen('/setting/mine/account', 'notice.accountsafe'),
  screen('/setting/mine/custom', 'account.common'),
  screen('/setting/mine/logoff', 'setting.accountLogoff'),
  screen('/setting/more', 'setting.more'),
  screen('/setting/share', 'setting.shareApp', { cardStyle: { flex: 1, backgroundColor: appTheme.buttonColor } }),
  screen('/setting/feedback', 'setting.feedback'),
  screen('/login/terms', 'setting.terms'),
  screen('/login/privacyPolicy', 'setting.privacyPolicy'),
  screen('/setting/help-center', 'setting.help'),
  screen('/setting/export-record', 'export.records'),
  screen('html-view', ''),
];
