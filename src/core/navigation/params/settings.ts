export interface SettingsParams {
  '/setting/mine': undefined;
  '/setting/mine/username': undefined;
  '/setting/mine/password': undefined;
  '/setting/mine/email': undefined;
  '/setting/mine/account': undefined;
  '/setting/mine/custom': undefined;
  '/setting/mine/logoff': { account?: string };
  '/setting/more': undefined;
  '/setting/share': undefined;
  '/setting/feedback': undefined;
  '/login/terms': { from?: string } | undefined;
  '/login/privacyPolicy': { from?: string } | undefined;
  '/setting/help-center': undefined;
  '/setting/export-record': undefined;
  'html-view': { uri: string; title?: string; uiStyle?: 'card' | 'default' };
}
