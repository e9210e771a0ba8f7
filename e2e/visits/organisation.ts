/*
 * Lists visits to the organisation routes, all as director. The ids tie the entries together:
 * org-2 serves detail, company edit and, with code EX02, as the parent in org/new, while org-1
 * serves the last two.
 */
import type { organisationPages } from '../../src/navigation/pages/organisation';
import type { VisitsOf } from './VisitsOf';

export const organisationVisits: VisitsOf<typeof organisationPages> = {
  'org/management': { as: 'director' },
  'org/detail': { as: 'director', params: { orgId: 'org-2' } },
  'org/company/info/edit': { as: 'director', params: { orgId: 'org-2' } },
  'org/new': { as: 'director', params: { parentOrgId: 'org-2', parentOrgCode: 'EX02' } },
  'account/new': { as: 'director', params: { orgId: 'org-1', accountId: 'user-3' } },
  '/common/settings/jurisdiction': { as: 'director', params: { orgId: 'org-1' } },
};
