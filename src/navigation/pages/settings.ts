import type { PageTable } from './PageTable';

export const settingsPages = {
  '/setting/mine': () => require('@/screens/account/profile/AccountPage').default,
  '/setting/mine/username': () => require('@/screens/account/profile/UserNameSetting').default,
  '/setting/mine/password': () => require('@/screens/account/profile/EditPassword').default,
  '/setting/mine/email': () => require('@/screens/account/profile/UpdateEmail').default,
  '/setting/mine/account': () => require('@/screens/account/profile/AccountSafety').default,
  '/setting/mine/custom': () => require('@/screens/account/profile/CommonSetting').default,
  '/setting/mine/logoff': () => require('@/screens/account/profile/AccountLogoff').default,
  '/setting/more': () => require('@/screens/account/more/MoreSetting').default,
  '/setting/share': () => require('@/screens/account/more/ShareApp').default,
  '/setting/feedback': () => require('@/screens/account/more/FeedbackPage').default,
  '/login/terms': () => require('@/screens/account/more/TermsPage').default,
  '/login/privacyPolicy': () => require('@/screens/account/more/PrivacyPolicyPage').default,
  '/setting/help-center': () => require('@/screens/account/help/HelpCenter').default,
  '/setting/export-record': () => require('@/screens/account/exports/ExportRecords').default,
  'html-view': () => require('@/screens/account/HtmlView').default,
} satisfies PageTable;
