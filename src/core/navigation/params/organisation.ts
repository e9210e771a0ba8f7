/** What an account may see: organisations or stations, by their keys. */
export interface Jurisdiction {
  orgRanges: readonly string[];
  orgStationRanges: readonly string[];
}

export interface OrganisationParams {
  'org/management': undefined;
  'org/detail': { orgId: string };
  'org/company/info/edit': { orgId: string };
  'org/new': { parentOrgCode: string; parentOrgId: string };
  /** Without an account a new one is added. */
  'account/new': { orgId: string; accountId?: string };
  '/common/settings/jurisdiction': { orgId: string; jurisdiction?: Jurisdiction };
}
