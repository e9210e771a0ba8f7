import type { PageParams } from './PageParams';

export interface SettingsParams {
  '/setting/mine': PageParams;
  '/setting/mine/username': PageParams;
  '/setting/mine/password': PageParams;
  '/setting/mine/email': PageParams;
  '/setting/mine/account': PageParams;
  '/setting/mine/custom': PageParams;
  '/setting/mine/logoff': { account?: string };
  '/setting/more': PageParams;
  '/setting/share': PageParams;
  '/setting/feedback': PageParams;
  '/login/terms': { from?: string } | undefined;
  '/login/privacyPolicy': { from?: string } | undefined;
  '/setting/help-center': PageParams;
  '/setting/export-record': PageParams;
  'html-view': { uri: string; title?: string; uiStyle?: 'card' | 'default' };
}
