import type { RouteNode } from './routeNode';
import { fullScreen, screen } from './routeNode';

export const loginRoutes: RouteNode[] = [
  fullScreen('loading', () => require('../loading/LoadingScreen').default),
  fullScreen('login', () => require('@/screens/account/login/Login').default, { gestureEnabled: false }),
  screen('login/forgetPwd', 'login.forgetPwd', () => require('@/screens/account/login/ForgetPwd').default),
  screen('login/register/selectSite', 'login.signUp', () => require('@/screens/account/login/SelectSite').default),
  screen('login/language', 'base.language', () => require('@/screens/account/login/Language').default),
  screen('login/siteSelect', 'login.siteSelect', () => require('@/screens/account/login/LoginSiteSelect').default),
  fullScreen('login/register', () => require('@/screens/account/login/RegisterPage').default),
  fullScreen('systemBoot', () => require('@/screens/account/login/SystemBoot').default),
  fullScreen('rareziVE', () => require('@/screens/stations/installer/PartnerTopicPage').default),
];
