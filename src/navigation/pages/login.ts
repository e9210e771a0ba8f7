import type { PageTable } from './PageTable';

export const loginPages: PageTable = {
  'login/forgetPwd': () => require('@/screens/account/login/ForgetPwd').default,
  'login/register/selectSite': () => require('@/screens/account/login/SelectSite').default,
  'login/language': () => require('@/screens/account/login/Language').default,
  'login/siteSelect': () => require('@/screens/account/login/LoginSiteSelect').default,
  'login/register': () => require('@/screens/account/login/RegisterPage').default,
  systemBoot: () => require('@/screens/account/login/SystemBoot').default,
  rareziVE: () => require('@/screens/stations/installer/PartnerTopicPage').default,
};
