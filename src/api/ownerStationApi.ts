import apiRequest, { type Patience } from './httpClient';
import { pathOf, type Query } from './requestAddress';
import type {
  DeviceRecord,
  EnergyPercentageData,
  GenerationTotals,
  HistoryChartData,
  PeriodQuery,
  StationCard,
  StationCurrentInfo,
  StationForm,
  StationRecord,
} from './types';
import { wholeHistory } from './wholeHistory';
import { wholeList } from './wholeList';

export const API = {
  add: '/app/owner/station/add',
  edit: '/app/owner/station/edit',
  delete: '/app/owner/station/delete',
  checkOrgCode: '/app/owner/station/checkOrgCode',
  myList: '/app/owner/station/myList',
  detail: '/app/owner/station/query/detail',
  currentInfo: '/app/owner/station/stationCurrentInfo',
  history: '/app/owner/station/statistics/station/new',
  compare: '/app/owner/station/statistics/station/compare',
  totals: '/app/owner/station/station/total/ge',
  percentage: '/app/owner/station/view/history/elec/system/percentage',
  generated: '/app/owner/station/view/history/electric/ge/system/list',
  used: '/app/owner/station/view/history/electric/use/system/list',
  statistics: '/app/owner/station/all/statistics',
  deviceList: '/app/owner/station/device/list',
  deviceAdd: '/app/owner/station/device/add',
  deviceEdit: '/app/owner/station/device/edit',
  deviceDelete: '/app/owner/station/device/delete',
  sharesMain: '/station/share/queryStationSharesMain',
  sharesSub: '/station/share/queryStationSharesSub',
  sharesByUser: '/station/share/queryStationSharesByUser',
  shareInsert: '/station/share/insertStationShare',
  shareDelete: '/station/share/deleteStationShare',
};

type StationId = { stationId: string };

export type OwnerStationForm = StationForm & { orgCode?: string };

export type OwnerStationCard = StationCard & { _id: string; isShared?: boolean };

export interface StationShare {
  toUserId: string;
  fromUserId: string;
  name: string;
  account?: string;
  imageUrl?: string;
  createTime?: string;
}

/** Gives the new station's id. */
export const OwnerCreateStation = (data: OwnerStationForm) =>
  apiRequest<string>({ url: API.add, method: 'post', data, retry: 0 });

export const OwnerEditStation = (params: StationId, data: OwnerStationForm) =>
  apiRequest({ url: API.edit, method: 'post', params, data });

export const OwnerDeleteStation = (stationId: string) => apiRequest({ url: pathOf(API.delete, stationId), retry: 0 });

/** Whether the organisation code exists. */
export const checkOrgCode = (code: string) => apiRequest<boolean>({ url: pathOf(API.checkOrgCode, code) });

export const getStationList = (params: { searchFilter: string }, patience?: Patience) =>
  apiRequest<OwnerStationCard[]>({ url: API.myList, params, ...patience }).then(wholeList);

export const getOwnerStationDetail = (params: StationId) =>
  apiRequest<StationRecord & { orgCode?: string; isShared?: boolean }>({ url: API.detail, params });

export const getStationCurrentInfo = ({ stationId }: StationId) =>
  apiRequest<StationCurrentInfo>({ url: pathOf(API.currentInfo, stationId, 'system') });

export const getStationPowerAndElectric = (params: StationId & PeriodQuery) =>
  apiRequest<HistoryChartData>({ url: API.history, params }).then(wholeHistory);

export const getTotalGe = ({ stationId }: StationId) =>
  apiRequest<GenerationTotals>({ url: pathOf(API.totals, stationId) });

export const getPercentageDataByOwner = (params: StationId & { date: string }) =>
  apiRequest<EnergyPercentageData>({ url: API.percentage, params });

export const getDeviceList = (
  data: StationId & { deviceTypes: string[]; inverterStatusEnums: string[]; nameSnSearchFilter: string },
  patience?: Patience,
) => apiRequest<DeviceRecord[]>({ url: API.deviceList, method: 'post', data, ...patience }).then(wholeList);

export const deleteDevice = (params: { deviceId: string }) => apiRequest({ url: API.deviceDelete, params, retry: 0 });

/** Who shares this station with the user. */
export const queryStationSharesMain = (params: StationId) =>
  apiRequest<StationShare[]>({ url: API.sharesMain, params }).then(wholeList);

/** With whom the user shares this station. */
export const queryStationSharesSub = (params: StationId) =>
  apiRequest<StationShare[]>({ url: API.sharesSub, params }).then(wholeList);

export const insertStationShare = (data: StationId & { email: string; fromUserId: string }) =>
  apiRequest({ url: API.shareInsert, method: 'post', data, retry: 0 });

export const deleteStationShare = (data: StationId & { toUserId: string; fromUserId: string }) =>
  apiRequest({ url: API.shareDelete, method: 'post', data, retry: 0 });

/** Gives nothing when the request fails. */
export const stationAdd = ({ orgCode = '', ...data }: OwnerStationForm) =>
  apiRequest<string>({ url: API.add, method: 'post', params: { orgCode }, data, retry: 0 }).catch(() => undefined);

export const deleteStation = ({ stationId }: StationId) => OwnerDeleteStation(stationId);

export const addDevice = (data: object[]) => apiRequest({ url: API.deviceAdd, method: 'post', data, retry: 0 });

export const setDeviceName = (params: Query) => apiRequest({ url: API.deviceEdit, method: 'post', params });

export const getComareElectric = (params: Query) => apiRequest({ url: API.compare, params });

export const getHistoryGeElectric = (params: Query) => apiRequest({ url: API.generated, params });

export const getHistoryUseElectric = (params: Query) => apiRequest({ url: API.used, params });

export const getStationStatistics = () => apiRequest({ url: API.statistics });

export const queryStationSharesByUser = (queryText: string) =>
  apiRequest<StationShare[]>({ url: `${API.sharesByUser}?${queryText}` }).then(wholeList);
