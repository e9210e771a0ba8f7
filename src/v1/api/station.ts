import type { Query } from '@/api/requestAddress';
import { wholeList } from '@/api/wholeList';
import type { IdV1 as Id, StationRecordV1 } from '@/core/navigation/params/v1/records';
import { type PageReplyV1, pageV1 } from './pageV1';
import { get, post } from './request';

interface NamedV1 {
  id: Id;
  name: string;
}

/** An organisation that stations belong to. */
export interface OrgItemV1 extends NamedV1 {
  distributorCode: string;
}

/** What the lists of stations are searched by; several values of one filter are separated by commas. */
export interface StationSearchV1 extends Query {
  snOrNameOrEmail?: string;
  status?: string;
  type?: string;
  distributionCodes?: string;
  distributorCodes?: string;
}

export const getStationListV1 = (params: StationSearchV1 & { pageNum: number; pageSize: number }) =>
  get<{ pageVO?: PageReplyV1<StationRecordV1> } | null>({
    url: '/sys/basePowerStationInfo/getUserAndStationEntityPageList',
    params,
    timeout: 120_000,
  }).then((reply) => pageV1(reply?.pageVO ?? null));

const all: StationSearchV1 = { snOrNameOrEmail: '', status: '', type: '', distributionCodes: '' };

/** The stations of an owner, also those shared with him. */
export const queryOwnerStationList = (params = all) =>
  get<StationRecordV1[] | null>({ url: '/sys/basePowerStationInfo/getRole3StationList', params }).then(wholeList);

/** Names of stations to choose from. */
export const getBaseStationList = (params: { pageNum: number; pageSize: number; name?: string }) =>
  get<PageReplyV1<NamedV1> | null>({ url: '/sys/basePowerStationInfo/getPageList', params }).then(pageV1);

export const getStationInfoById = (params: { id: Id }) =>
  get<StationRecordV1 | null>({ url: '/sys/basePowerStationInfo/get', params });

export const getStationTypeList = () =>
  get<NamedV1[] | null>({ url: '/sys/basePowerStationInfo/getPowerStationTypeList' }).then(wholeList);

/** Owners ask by their e-mail, others by their organisation. */
export const getStationListByOrgId = (params: { email?: string; orgId?: Id }) =>
  get<NamedV1[] | null>({ url: '/sys/basePowerStationInfo/getListByOrgId', params }).then(wholeList);

export const checkOwnerEmail = (params: Query) => get({ url: '/sys/sysUser/checkEmailRole', params });

export const checkUniqStationName = (data: object) => post({ url: '/sys/basePowerStationInfo/checkStationName', data });

/** Gives the id of the new station. */
export const addStation = (data: Omit<StationRecordV1, 'id'> & { userId?: Id }) =>
  post<Id>({ url: '/sys/basePowerStationInfo/insert', data });

/** Takes the id with the fields that change; an empty e-mail or organisation unbinds the station from it. */
export const updateStationInfo = (data: StationRecordV1) => post({ url: '/sys/basePowerStationInfo/update', data });

export const deleteStation = (data: Id[]) => post({ url: '/sys/basePowerStationInfo/delete', data });

/** The user's organisation and those below it. */
export const getOrgListV1 = (params: { orgId?: Id }) =>
  get<OrgItemV1[] | null>({ url: '/sys/sysOrg/getSelfAndSubOrgTree', params }).then(wholeList);

/** What a station has spared the environment: kilogrammes, and trees. */
export interface StationBenefitV1 {
  carbonDioxideReduction?: Id | null;
  plantTrees?: Id | null;
  saveCoal?: Id | null;
}

export const getPowerFlowData = (params: { id: Id }) =>
  get<StationBenefitV1 | null>({ url: '/sys/curve/station/getSingleStationOverview', params });

/** Something that gives or takes power in a station. */
export interface PowerFlowNodeV1 {
  /** 1 into the inverter, 2 out of it. */
  flowDirection?: number;
  currentData?: Id | null;
  currentDataUnit?: string;
  working?: boolean;
  /** Of a battery: its state of charge in percent. */
  otherData?: Id | null;
  /** Of the grid: false when the meter cannot be relied on. */
  meterWorking?: boolean;
}

/** A station with the key `thirdNode` has external generation, even if nothing is known of it. */
export type PowerFlowV1 = Partial<
  Record<'inputNode' | 'batteryNode' | 'meterNode' | 'loadNode' | 'thirdNode', PowerFlowNodeV1 | null>
>;

type Span = 'todayEnergy' | 'monthEneregy' | 'yearEnergy' | 'totalEnergy';

export type GenerationV1 = Partial<Record<Span, Id | null> & Record<`${Span}Unit`, string>>;

/** What a station does now. */
export interface StationDataV1 {
  /** 0 storage, 1 grid-connected, 2 without export, 3 parallel storage, 4 master and slaves. */
  stationRunType?: number | null;
  /** 1 runs, 2 has a fault, 3 is offline. */
  stationRunStatus?: number;
  lackMaster?: boolean;
  allIsKordametBattery?: boolean;
  accumulatedData?: GenerationV1 | null;
  dataNodeMap?: PowerFlowV1 | null;
}

export const getPowerFlowData2 = (params: { id: Id }) =>
  get<StationDataV1 | null>({ url: '/sys/curve/station/getSingleStationDataV2', params });

export interface WeatherV1 {
  icon?: string;
  temp?: string;
  text?: string;
  cityName?: string;
}

/** The location is a longitude, a comma and a latitude. */
export const getWeatherNow = (params: { location: string }) =>
  post<{ now?: WeatherV1 | null } | null>({ url: '/sys/weather/getWeatherInfo', params });

/** A measure of a chart, whose values stand under its key. */
export interface ChartMeasureV1 {
  key: string;
  name: string;
  unit?: string | null;
}

/** Energies of the period shown, in kWh. */
export type EnergyShareV1 = Partial<
  Record<'eDayTotal' | 'eUseSelf' | 'eUse' | 'eMeterTotalSell' | 'eMeterTotalBuy', Id | null>
>;

interface StationChartQuery {
  stationId: Id;
  stationType: number;
  /** A day, a month, a year or, for all years, nothing. */
  date: string;
  /** Minutes east of UTC. */
  timeZoneOffset: number;
}

export interface StationBarsV1 {
  config?: ChartMeasureV1[] | null;
  eRatioGraph?: EnergyShareV1 | null;
  /** `date` is the number of the day, month or year. */
  curve?: Record<string, Id | null>[] | null;
}

/** `dateStamp` in milliseconds. */
export interface StationCurveV1 extends StationBarsV1 {
  /** Further measures. */
  kordConfig?: ChartMeasureV1[] | null;
}

export const getStationCurveData = (params: Query) => get({ url: '/sys/curve/station/getGridConnectedData', params });

/** The powers of one day. */
export const getStationCurveDataV2 = (data: StationChartQuery) =>
  post<StationCurveV1 | null>({ url: '/sys/curve/station/queryStationCurve', data });

/** The energies of a month by day, of a year by month, or of all years. */
export const getStationBarChartDataV2 = (data: StationChartQuery) =>
  post<StationBarsV1 | null>({ url: '/sys/curve/station/queryStationBarChart', data });

/** Between whom a station is shared; name and picture are those of the other one. */
export interface StationShareV1 {
  fromUserId: Id;
  toUserId?: Id;
  email?: string;
  firstName?: string;
  username?: string;
  avatarPath?: string;
  createTime?: string;
}

/** Who has shared the station with the user. */
export const queryShareFrom = (params: { stationId: Id }) =>
  get<StationShareV1[] | null>({ url: '/sys/station/share/queryStationSharesMain', params }).then(wholeList);

/** With whom the user has shared the station. */
export const queryShareTo = (params: { stationId: Id }) =>
  get<StationShareV1[] | null>({ url: '/sys/station/share/queryStationSharesSub', params }).then(wholeList);

export const newStationShare = (data: { email: string; fromUserId?: Id; stationId: Id }) =>
  post({ url: '/sys/station/share/insertStationShare', data, isShowToast: false });

export const unbindStationShare = (data: { email: ''; fromUserId: Id; stationId: Id; toUserId?: Id }) =>
  post({ url: '/sys/station/share/deleteStationShare', data });
