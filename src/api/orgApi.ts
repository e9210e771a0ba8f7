import apiRequest, { type Patience } from './httpClient';
import { pathOf } from './requestAddress';
import type { KeyValue } from './types';
import { wholeList } from './wholeList';

export const API = {
  search: '/app/organization/org/search',
  myOrg: '/app/organization/simple/my_org',
  myOrgSingle: '/app/organization/simple/my_org/single',
  organisation: '/app/organization',
  tree: '/app/organization/org/tree',
  add: '/app/organization/add',
  edit: '/app/organization/edit',
  delete: '/app/organization/delete',
  code: '/pc/organization/orgCode',
  accountTypes: '/common/organization/account/type',
  orgRange: '/app/organization/account/org/range',
  stationRange: '/app/organization/account/station/range',
  accountAdd: '/app/organization/account/add',
  defaultPwd: '/app/user/defaultpwd',
};

type OrgId = { orgId: string };

type AccountId = OrgId & { accountId: string };

export interface OrgNode {
  id: string;
  name: string;
  email?: string;
  orgCode: string;
  children?: OrgNode[] | null;
}

export interface SubOrgNode {
  orgId: string;
  orgCode: string;
  orgName: string;
  children?: SubOrgNode[] | null;
}

export interface OrgAccountRow {
  id: string;
  name: string;
  email: string;
  /** A `UserRole`. */
  userRole: string;
  userRoleDesc: string;
  orgRanges?: { key: string }[] | null;
  stationRanges?: { stationList: { key: string }[] }[] | null;
}

export interface OrgRecord {
  id: string;
  name: string;
  contact?: string;
  email?: string;
  address?: string;
  country?: string;
  countryCode?: string;
  orgCode: string;
  parentOrgId?: string | null;
  parentOrgName?: string | null;
  createDate: string;
  /** It can have no organisations below it. */
  isEndLevel?: boolean;
  orgAccountList?: OrgAccountRow[] | null;
}

export interface StationRange {
  orgId: string;
  orgName: string;
  stationList: KeyValue[];
}

/** `orgRanges` and `stations` hold the keys of what the account may see. */
export interface OrgAccountForm {
  name: string;
  email: string;
  userRole: string;
  orgRanges: string[];
  stations: string[];
}

export const orgListSearch = (params: { searchValue: string }) =>
  apiRequest<Pick<OrgRecord, 'id' | 'name' | 'orgCode'>[]>({ url: API.search, params }).then(wholeList);

/** The user's own organisation with all those below it. */
export const getOrgList = () => apiRequest<OrgNode>({ url: API.myOrg });

export const getOrgSingle = () => apiRequest<Pick<OrgNode, 'id' | 'name'>>({ url: API.myOrgSingle });

export async function getOrgDetail(orgId: string, patience?: Patience): Promise<OrgRecord> {
  const org = await apiRequest<OrgRecord>({ url: pathOf(API.organisation, orgId), ...patience });
  return org && { ...org, orgAccountList: wholeList(org.orgAccountList) };
}

export const subOrgList = ({ orgId }: OrgId, patience?: Patience) =>
  apiRequest<SubOrgNode>({ url: pathOf(API.tree, orgId), ...patience });

/** `orgId` is that of the organisation above the new one. */
export const newOrg = ({ orgId, params }: OrgId & { params: object }) =>
  apiRequest({ url: API.add, method: 'post', params: { parentId: orgId }, data: params, retry: 0 });

export const editOrgInfo = ({ orgId, params }: OrgId & { params: object }) =>
  apiRequest({ url: API.edit, method: 'post', params: { orgId }, data: params });

export const deleteOrg = ({ orgId }: OrgId) => apiRequest({ url: API.delete, params: { orgId }, retry: 0 });

/** Makes a new organisation code. */
export const getOrgCode = () => apiRequest<string>({ url: API.code });

/** The roles that an account can have. */
export const getAccountTypes = () => apiRequest<KeyValue[]>({ url: API.accountTypes }).then(wholeList);

/** The organisations that an account can be given. */
export const getOrgRange = (params: OrgId) => apiRequest<KeyValue[]>({ url: API.orgRange, params }).then(wholeList);

export const getAccountRange = getOrgRange;

/** The stations that an account can be given. */
export const getStationRange = (params: OrgId) =>
  apiRequest<StationRange[]>({ url: API.stationRange, params }).then(wholeList);

export const addOrgAccount = (data: OrgAccountForm, params: OrgId) =>
  apiRequest({ url: API.accountAdd, method: 'post', params, data, retry: 0 });

export const editOrgAccount = (data: OrgAccountForm & { newEmail?: string }, params: AccountId) =>
  apiRequest({
    url: pathOf(API.organisation, params.orgId, 'account', params.accountId, 'edit'),
    method: 'post',
    params,
    data,
  });

export const deleteOrgAccount = ({ orgId, accountId }: AccountId) =>
  apiRequest({ url: pathOf(API.organisation, orgId, 'account', accountId, 'delete'), retry: 0 });

/** Gives the account the default password. */
export const resetOrgAccountPwd = (email: string) =>
  apiRequest({ url: pathOf(API.defaultPwd, email), method: 'post', retry: 0 });

export const orgAccountList = ({ orgId }: OrgId) =>
  apiRequest({ url: pathOf(API.organisation, orgId, 'accountList'), method: 'post' });
