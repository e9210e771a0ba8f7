import type { RouteNode } from './routeNode';
import { fullScreen, screen } from './routeNode';

export const loginRoutes: RouteNode[] = [
  fullScreen('loading'),
  fullScreen('login', { gestureEnabled: false }),
  screen('login/forgetPwd', 'login.forgetPwd'),
  screen('login/register/selectSite', 'login.signUp'),
  screen('login/language', 'base.language'),
  screen('login/siteSelect', 'login.siteSelect'),
  fullScreen('login/register'),
  fullScreen('systemBoot'),
  fullScreen('rareziVE'),
];
