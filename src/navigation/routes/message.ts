import type { RouteNode } from './routeNode';
import { screen } from './routeNode';

export const messageRoutes: RouteNode[] = [
  screen('message/center', 'manage.notice'),
  screen('message/list', ''),
  screen('message/setting', 'notice.setting'),
  screen('message/lanselect', 'notice.warnLanguage'),
];
