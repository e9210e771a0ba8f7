import type { PageTable } from './PageTable';

export const loginPages = {
  'login/forgetPwd': () => require('@/screens/account/login/ForgetPwd').default,
  'login/register/selectSite': () => require('@/screens/account/registration/SelectSite').default,
  'login/language': () => require('@/screens/account/Language').default,
  'login/siteSelect': () => require('@/screens/account/login/LoginSiteSelect').default,
  'login/register': () => require('@/screens/account/registration/RegisterPage').default,
  systemBoot: () => require('@/screens/account/firstLogin/SystemBoot').default,
  rareziVE: () => require('@/screens/stations/installer/PartnerTopicPage').default,
} satisfies PageTable;
