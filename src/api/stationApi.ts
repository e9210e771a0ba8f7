import { CloudError } from './CloudError';
import apiRequest, { type Patience } from './httpClient';
import { pathOf, type Query } from './requestAddress';
import type {
  DeviceRecord,
  DynamicPriceUserSetting,
  EnergyPercentageData,
  Figure,
  GenerationTotals,
  HistoryChartData,
  Page,
  PageQuery,
  PeriodQuery,
  StationCard,
  StationCurrentInfo,
  StationForm,
  StationRecord,
} from './types';
import { wholeHistory } from './wholeHistory';
import { wholeList } from './wholeList';

export { getDeviceType, getIntelligentModeCountryList as GetDynamicChargeCountry } from './commonApi';

export const API = {
  add: '/app/distributor/station/add',
  addByPlant: '/app/plant/station/add',
  edit: '/app/distributor/station/edit',
  delete: '/app/distributor/station/delete',
  detail: '/app/distributor/station/station',
  search: '/app/distributor/station/search',
  isOrgAccountEmail: '/app/user/email/isOrgAccountEmail',
  currentInfo: '/app/distributor/station/stationCurrentInfo',
  energyFlow: '/pc/distributor/station/stationCurrentInfo',
  history: '/app/distributor/station/statistics/station/new',
  totals: '/app/distributor/station/station/total/ge',
  percentage: '/app/distributor/station/view/history/elec/system/percentage',
  used: '/app/distributor/station/view/history/electric/use',
  generatedList: '/app/distributor/station/view/history/electric/ge/system/list',
  usedList: '/app/distributor/station/view/history/electric/use/system/list',
  deviceList: '/app/distributor/station/device/list',
  deviceEdit: '/app/distributor/station/device/edit',
  deviceDelete: '/app/distributor/station/device/delete',
  generator: '/triple',
  generatorList: '/triple/list/station',
  generatorEdit: '/triple/edit/dg',
  follow: '/app/follow/station/follow',
  unfollow: '/app/follow/station/unfollow',
  familyCheck: '/kxv/check',
  priceSettings: '/dynamic_elec_price/user_settings',
  priceStrategy: '/dynamic_elec_price/strategy',
  priceModeSwitch: '/dynamic_elec_price/setting/using',
  revenueCard: '/dynamic/profile/getCard',
  revenue: '/dynamic/profile/getData',
};

type StationId = { stationId: string };

type StationOwner = { orgId?: string; ownerEmail?: string };

type StationStatus = 'ONLINE' | 'PARTIALLY_OFFLINE' | 'FAULT' | 'OFFLINE';

/**
 * What flows through a station now, each figure as a number, as a text and with its unit. Meter: positive when energy
 * goes to the grid. Battery: positive when it gives energy.
 */
export interface SingleStationData {
  status: string;
  isSingleInverter: boolean;
  hidePercent?: boolean;
  singleEnergyInverterProps?: { sn?: string; ratedPower?: number; status?: string } | null;
  pvPower: number | null;
  pvPowerStr: string | null;
  pvPowerUnit: string;
  meterPower: number | null;
  meterPowerStr: string | null;
  meterPowerUnit: string;
  batteryPower: number | null;
  batteryPowerStr: string | null;
  batteryPowerUnit: string;
  soc: number | null;
  showSOC: boolean;
  totalLoadPower: number | null;
  totalLoadPowerStr: string | null;
  totalLoadPowerUnit: string;
  loadPower: number | null;
  loadPowerStr: string | null;
  loadPowerUnit: string;
  chargingStationPower: number | null;
  chargingStationPowerStr: string | null;
  chargingStationPowerUnit: string;
  totalThirdPowerGeneration: number | null;
  totalThirdPowerGenerationStr: string | null;
  totalThirdPowerGenerationUnit: string;
  dgPower: number | null;
  dgPowerStr: string | null;
  dgPowerUnit: string;
  threeWayPowerGeneration: number | null;
  threeWayPowerGenerationStr: string | null;
  threeWayPowerGenerationUnit: string;
}

export type StationSearchQuery = PageQuery & {
  nameSearch: string;
  orgSearch: string;
  stationTypeIds: string[];
  followSearch: boolean;
  status: 'ALL' | StationStatus;
  sortField: string;
  sortRule: 'ASC' | 'DESC';
};

export interface StationSearchReply {
  pageVO?: Partial<Page<StationCard & StationId>> | null;
  /** Numbers of stations. */
  stationStatus?: {
    allNum: number;
    normalNum: number;
    faultNum: number;
    partiallyOfflineNum: number;
    offlineNum: number;
  } | null;
}

export interface DieselGenerator {
  deviceId: string;
  deviceName: string;
  dieselMasterSn: string;
  status: string;
  /** In kW. */
  realtimePower: Figure;
  /** In kWh. */
  geToday: Figure;
  accessMethod?: string;
  ratedPower?: Figure;
}

/** Devices of a model family that have newer firmware waiting; the description once for each language. */
export interface FamilyUpgrade {
  deviceList?: { deviceSn: string; currentVersion: string; latestVersion: string }[] | null;
  firmwareDesc?: { v: string; desc: string }[] | null;
}

/** The prices of one time cell, and what the inverter is to do in it. */
export interface StrategyPoint {
  /** Counts the cells of the day from 0. */
  order: number;
  /** When the price starts to apply. */
  name: string;
  standardPrice: number | null;
  actualImportPrice: number;
  actualExportPrice: number;
  workMode: string;
  /** "HIGH", "LOW" or neither. */
  elecPriceType: string;
}

export interface ElectricStrategyDay {
  points?: StrategyPoint[] | null;
  maxPrice?: Figure;
  minPrice?: Figure;
  profileUnit?: string | null;
}

export interface RevenueCardData {
  todayProfile: Figure;
  todayProfileUnit: string;
  yesterdayProfile: Figure;
  yesterdayProfileUnit: string;
  totalProfile: Figure;
  totalProfileUnit: string;
}

export interface RevenueProfileData {
  profile: Figure;
  profileUnit: string;
  saveCosts: Figure;
  saveCostsUnit: string;
  salesRevenue: Figure;
  salesRevenueUnit: string;
  echartResp: HistoryChartData;
}

/** Gives the new station's id. */
export const DisCreateStation = (params: StationOwner, data: StationForm) =>
  apiRequest<string>({ url: API.add, method: 'post', params, data, retry: 0 });

export const PlantCreateStation = (params: StationOwner, data: StationForm) =>
  apiRequest<string>({ url: API.addByPlant, method: 'post', params, data, retry: 0 });

export const DisEditStation = (params: StationId & StationOwner, data: StationForm) =>
  apiRequest({ url: API.edit, method: 'post', params, data });

export const DisDeleteStation = ({ stationId }: StationId) =>
  apiRequest({ url: pathOf(API.delete, stationId), retry: 0 });

export const getDisStationDetail = ({ stationId }: StationId) =>
  apiRequest<StationRecord>({ url: pathOf(API.detail, stationId) });

/** Whether the address belongs to an organisation's account, which can't own a station. */
export const isOrgAccountEmail = (email: string) => apiRequest<boolean>({ url: pathOf(API.isOrgAccountEmail, email) });

export const getStationCardList = (data: StationSearchQuery, patience?: Patience) =>
  apiRequest<StationSearchReply | null>({ url: API.search, method: 'post', data, ...patience });

export const getStationList = getStationCardList;

export const StationDetail = ({ stationId }: StationId) =>
  apiRequest<StationCurrentInfo>({ url: pathOf(API.currentInfo, stationId, 'system') });

export const getSingleStationData = ({ stationId }: StationId) =>
  apiRequest<SingleStationData>({ url: pathOf(API.energyFlow, stationId, 'system'), params: { stationId } });

export const StationChartData = (params: StationId & PeriodQuery) =>
  apiRequest<HistoryChartData>({ url: API.history, params }).then(wholeHistory);

export const getTotalGe = ({ stationId }: StationId) =>
  apiRequest<GenerationTotals>({ url: pathOf(API.totals, stationId) });

export const getPercentageDataByDis = (params: StationId & { date: string }) =>
  apiRequest<EnergyPercentageData>({ url: API.percentage, params });

/** The filters go into the query, unlike those of the owner's list. */
export const getDeviceList = (
  params: StationId & { deviceTypes: string; inverterStatusEnums: string; nameSnSearchFilter: string },
  patience?: Patience,
) => apiRequest<DeviceRecord[]>({ url: API.deviceList, method: 'post', params, ...patience }).then(wholeList);

export const setDeviceName = (params: Query) => apiRequest({ url: API.deviceEdit, params });

export const deleteDevice = (params: { deviceId: string }) => apiRequest({ url: API.deviceDelete, params, retry: 0 });

export const getTripleList = (stationId: string) =>
  apiRequest<DieselGenerator[]>({ url: pathOf(API.generatorList, stationId) }).then(wholeList);

export const editTripleDevice = (data: StationId & { deviceId: string; deviceName: string; dieselMasterSn: string }) =>
  apiRequest({ url: API.generatorEdit, method: 'post', data });

export const deleteTripleDevice = (deviceId: string) =>
  apiRequest({ url: pathOf(API.generator, deviceId), method: 'delete', retry: 0 });

export const followStation = (stationId: string) => apiRequest({ url: pathOf(API.follow, stationId) });

export const unfollowStation = (stationId: string) => apiRequest({ url: pathOf(API.unfollow, stationId) });

export const getKXVCheck = (stationId: string) =>
  apiRequest<FamilyUpgrade>({ url: pathOf(API.familyCheck, stationId) });

export const GetDynamicSetting = (sn: string) =>
  apiRequest<DynamicPriceUserSetting>({ url: pathOf(API.priceSettings, sn) });

export const GetDynamicChargeSetting = (sn = '') => GetDynamicSetting(sn);

/** The prices and planned modes of a day, "YYYY-MM-DD". Single prices may be missing, or all of them. */
export const GetElectricStrategy = (sn: string, date: string) =>
  apiRequest<ElectricStrategyDay | null>({ url: pathOf(API.priceStrategy, sn, date) }).then((day) => {
    const hasTimes = day?.points?.every(({ name, order }) => /\d:\d/.test(name) || Number.isFinite(order)) ?? true;
    if (!hasTimes) throw new CloudError('unreadable');
    return day;
  });

/** Lets the inverter follow the strategy from now on. */
export const RunDynamicStrategy = (sn: string) =>
  apiRequest<boolean>({ url: pathOf(API.priceStrategy, sn), method: 'post', retry: 0 });

/** Flag 0 switches the intelligent mode off. */
export const SetDynamicFlag = (sn: string, flag: number) => apiRequest({ url: pathOf(API.priceModeSwitch, sn, flag) });

export const getRevenueData = (sn: string) => apiRequest<RevenueCardData>({ url: pathOf(API.revenueCard, sn) });

export const getProfileData = (data: PeriodQuery & { deviceSN: string }) =>
  apiRequest<RevenueProfileData>({ url: API.revenue, method: 'post', data }).then((revenue) => ({
    ...revenue,
    echartResp: wholeHistory(revenue.echartResp),
  }));

export const getHistoryUseElectric = (params: Query) => apiRequest({ url: API.used, params });

export const getHistoryGeElectricByDistributor = (params: Query) => apiRequest({ url: API.generatedList, params });

export const getHistoryUseElectricByDistributor = (params: Query) => apiRequest({ url: API.usedList, params });
