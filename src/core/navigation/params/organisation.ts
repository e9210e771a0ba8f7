import type { PageParams } from './PageParams';

export interface OrganisationParams {
  'org/management': PageParams;
  'org/detail': PageParams;
  'org/company/info/edit': PageParams;
  'org/new': PageParams;
  'account/new': PageParams;
  '/common/settings/jurisdiction': PageParams;
}
