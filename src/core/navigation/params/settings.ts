import type { PageParams } from './PageParams';

export interface SettingsParams {
  '/setting/mine': PageParams;
  '/setting/mine/username': PageParams;
  '/setting/mine/password': PageParams;
  '/setting/mine/email': PageParams;
  '/setting/mine/account': PageParams;
  '/setting/mine/custom': PageParams;
  '/setting/mine/logoff': PageParams;
  '/setting/more': PageParams;
  '/setting/share': PageParams;
  '/setting/feedback': PageParams;
  '/login/terms': PageParams;
  '/login/privacyPolicy': PageParams;
  '/setting/help-center': PageParams;
  '/setting/export-record': PageParams;
  'html-view': { uri: string; title?: string; uiStyle?: 'card' | 'default' };
}
