import type { RouteNode } from './routeNode';
import { screen } from './routeNode';

export const organisationRoutes: RouteNode[] = [
  screen('org/management', 'setting.orgManager'),
  screen('org/detail', 'orgDetail.name'),
  screen('org/company/info/edit', 'orgDetail.editInfo'),
  screen('org/new', 'newOrg.name'),
  screen('account/new', 'account.new'),
  screen('/common/settings/jurisdiction', 'newOrg.jurisdiction'),
];
