import type { PageTable } from './PageTable';

export const organisationPages = {
  'org/management': () => require('@/screens/organisations/OrgManagement').default,
  'org/detail': () => require('@/screens/organisations/OrgDetail').default,
  'org/company/info/edit': () => require('@/screens/organisations/OrgInfoEdit').default,
  'org/new': () => require('@/screens/organisations/OrgCreate').default,
  'account/new': () => require('@/screens/organisations/OrgAccountForm').default,
  '/common/settings/jurisdiction': () => require('@/screens/organisations/JurisdictionSelect').default,
} satisfies PageTable;
