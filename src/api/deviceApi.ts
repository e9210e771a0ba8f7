import type { PendingDeviceEntry, ReplaceRecord } from '@/core/navigation/params/station';
import apiRequest from './httpClient';
import { pathOf, type Query } from './requestAddress';
import type { DeviceRecord, Figure, HistoryChartData, Page, PageQuery, PeriodQuery } from './types';
import { wholeHistory } from './wholeHistory';
import { wholeList } from './wholeList';
import { wholePage } from './wholePage';

export {
  deleteDevice as OwnerDeleteDevice,
  getDeviceList as OwnerGetDeviceList,
} from './ownerStationApi';
export { deleteDevice as DistributorDeleteDevice } from './stationApi';

export const API = {
  ownerAdd: '/app/owner/station/device/add',
  ownerEdit: '/app/owner/station/device/edit',
  ownerSwitch: '/app/owner/station/device/switch',
  distributorList: '/app/distributor/station/device/list',
  distributorAdd: '/app/distributor/station/device/add',
  distributorEdit: '/app/distributor/station/device/edit',
  isSnExist: '/app/distributor/station/device/isSnExist',
  scan: '/app/owner/inverter/scanDevice',
  replace: '/device/replace',
  replaceRecord: '/device/replace/record',
  generatorMaster: '/triple/check/dg',
  generatorAdd: '/triple/add/dg',
  accessMethod: '/triple/dg/accessType',
  datalogger: '/rmd/realtime',
  inverter: '/app/owner/inverter',
  inverterDetail: '/app/owner/inverter/current_info_plus',
  inverterCurrent: '/app/owner/inverter/current_info',
  inverterPower: '/app/owner/inverter/power_generate',
  inverterHistory: '/app/owner/inverter/power_generate/selective',
  inverterFields: '/app/owner/inverter/histFields',
  inverterDefaultFields: '/app/owner/inverter/histFields/default',
  subDevices: '/app/owner/inverter/getSubDevices',
  charger: '/station/device/charge',
  chargingStart: '/station/device/charge/start/charging',
  chargingStop: '/station/device/charge/stop/charging',
  chargingSchedule: '/station/device/charge/reservation/charging',
  chargingTimes: '/station/device/charge/reservation/timeArray',
  chargerHistory: '/device/charge/chart/power',
  chargerParams: '/device/charge/chart/params',
  chargerFields: '/device/charge/chart/fields',
  chargerDefaultFields: '/device/charge/chart/fields/default',
  generator: '/station/device/dg',
  generatorFields: '/station/device/dg/parmas',
};

type Sn = { sn: string };

type StationId = { stationId: string };

export interface DeviceAddReply {
  /** Devices whose firmware has to be updated first. */
  needBurnEntities?: { needBurnSNInfoList?: Sn[] }[] | null;
}

export type DeviceEditQuery = { deviceId: string; deviceName: string; meterType?: string };

export interface DeviceDetailEntry {
  label: string;
  value: Figure;
  unit?: string;
  order: number;
  tag?: string;
  instruction?: string;
}

export interface DeviceDetailGroup {
  groupName: string;
  order: number;
  /** Entries, or groups of them. */
  contents: (DeviceDetailEntry | DeviceDetailGroup)[];
  connectedInDateUTC?: string;
}

/** Values that a history can show; `value` is the key to ask for them by. */
export interface HistField {
  value: string;
  label: string;
  unit: string;
}

export interface HistFieldGroup {
  fieldName: string;
  fields: HistField[];
}

type HistFieldReply = { professShowFields?: HistFieldGroup[] | null } | null;

export interface ChargerBaseInfo {
  chargerStatus: string;
  csRunControlModelEnum?: 'FAST_CHARGE' | 'GREEN_CHARGE' | 'SCHEDULE_CHARGE' | 'STOP_CHARGE' | '' | null;
  inverterWorkMode: string;
  masterDeviceSN?: string | null;
  /** In kWh. */
  cpCurrentCharge: number;
  /** In minutes. */
  cpCurrentChargeTime: number;
  /** In kW. */
  cpChargerOutputPTotal: number;
  chargerName: string;
  chargerSN: string;
  chargerType: string;
  manuFacture: string;
  firmwareVersion: string;
  minimumChargingPower: number;
  ratedChargingPower: number;
  chargingGunType: string;
}

export interface ChargerTimeGroup {
  timeArrayId: string;
  timeEnable: boolean;
  /** 2 fast, 3 green. */
  chargingModeSelection: number;
  /** "HH:mm" */
  startTime: string;
  endTime: string;
}

export interface GeneratorDetail {
  updateTime: string;
  stationUTC: string;
  dgGroupLabelList: {
    list: { label1Code: string; label1Name: string; label2Code?: string | null; value: Figure; unit?: string }[];
  }[];
}

interface GeneratorFieldGroup {
  unit: string;
  /** `label` is the key, `value` the caption. */
  labelList: { label: string; value: string }[];
}

export interface GeneratorFields {
  groupName: string;
  powerShowFields?: GeneratorFieldGroup | null;
  voltageShowFields?: GeneratorFieldGroup | null;
  currentShowFields?: GeneratorFieldGroup | null;
}

// Devices of a station

export const OwnerAddDevice = (data: PendingDeviceEntry[]) =>
  apiRequest({ url: API.ownerAdd, method: 'post', data, retry: 0 });

export const DistributorAddDevice = (data: PendingDeviceEntry[]) =>
  apiRequest<DeviceAddReply | null>({ url: API.distributorAdd, method: 'post', data, retry: 0 });

export const OwnerEditDevice = (params: DeviceEditQuery) => apiRequest({ url: API.ownerEdit, method: 'post', params });

export const DistributorEditDevice = (params: DeviceEditQuery) => apiRequest({ url: API.distributorEdit, params });

/** Whether a device with this serial and check code can be added. */
export const isSnExist = (params: Sn & { code: string }) => apiRequest<boolean>({ url: API.isSnExist, params });

/** What the server has found beside a device, such as its meter. */
export const scanDevice = (params: StationId & { addSns: string }) =>
  apiRequest<Partial<PendingDeviceEntry>[]>({ url: API.scan, params }).then(wholeList);

/** Puts a new device in the place of an old one. */
export const deviceSwitch = (data: {
  deviceSN: string;
  oldDeviceSN: string;
  checkCode: string;
  deviceName: string;
  remarks: string;
}) => apiRequest<boolean>({ url: API.replace, method: 'post', data, retry: 0 });

export const OwnerDeviceSwitch = (params: Query, data: object) =>
  apiRequest({ url: API.ownerSwitch, method: 'post', params, data, retry: 0 });

export const getDeviceReplaceDetail = (sn: string) =>
  apiRequest<ReplaceRecord | null>({ url: pathOf(API.replaceRecord, sn) });

/** Serials of the devices that a diesel generator can be attached to. */
export const getDieselMasterDevice = ({ stationId }: StationId) =>
  apiRequest<string[]>({ url: pathOf(API.generatorMaster, stationId) }).then(wholeList);

export const addTriple = (data: StationId & { deviceName: string; dieselMasterSn: string }) =>
  apiRequest({ url: API.generatorAdd, method: 'post', data, retry: 0 });

export const getAccessMethod = () => apiRequest({ url: API.accessMethod });

export const getCaptureRodsInfo = ({ sn }: Sn) =>
  apiRequest<{ field: string; label: string; value: Figure }[]>({ url: pathOf(API.datalogger, sn) }).then(wholeList);

export const DistributorGetDeviceList = (params: Query) =>
  apiRequest<DeviceRecord[]>({ url: API.distributorList, params }).then(wholeList);

// Inverters

export const getInverterDetailInfo = ({ sn }: Sn) =>
  apiRequest<DeviceDetailGroup[]>({ url: pathOf(API.inverterDetail, sn) }).then(wholeList);

export const getInverterCurrentInfo = (sn: string) =>
  apiRequest({ url: pathOf(API.inverterCurrent, sn), method: 'post' });

export const getBasicInfo = (sn: string) => apiRequest({ url: pathOf(API.inverter, sn, 'basic_info') });

export const getPowerGenerate = (params: Query) => apiRequest({ url: API.inverterPower, params });

export const getDeviceParamsSelect = (sn: string) =>
  apiRequest({ url: pathOf(API.inverter, sn, 'parameters', 'menu') });

export const getDevicePowerAndElectric = (params: Sn & PeriodQuery) =>
  apiRequest<HistoryChartData>({ url: API.inverterHistory, params }).then(wholeHistory);

/** One day of chosen values. The query text names the day and repeats "typeIds" for each `HistField`. */
export const getDeviceOtherInfo = (sn: string, queryText: string) =>
  apiRequest<HistoryChartData>({
    url: `${pathOf(API.inverter, sn, 'running', 'history', 'selective')}?${queryText}`,
  }).then(wholeHistory);

export const queryOtherParamsMenu = (sn: string) =>
  apiRequest<HistFieldReply>({ url: pathOf(API.inverterFields, sn) }).then((reply) =>
    wholeList(reply?.professShowFields),
  );

export const queryDefaultParamsMenu = (sn: string) =>
  apiRequest<HistFieldReply>({ url: pathOf(API.inverterDefaultFields, sn) }).then((reply) =>
    wholeList(reply?.professShowFields),
  );

/** Orders a document, which then appears among the export records. */
export const exportParams = (data: Sn & { typeIds: string[]; beginDate: string; endTDate: string }) =>
  apiRequest({
    url: pathOf(API.inverter, data.sn, 'running', 'history', 'export'),
    method: 'post',
    data,
    retry: 0,
  });

export const getSubDevices = (sn: string, data: PageQuery & { sortField?: string; sortRule?: string }) =>
  apiRequest<Page<DeviceRecord & { type: string }>>({ url: pathOf(API.subDevices, sn), method: 'post', data }).then(
    wholePage,
  );

// EV chargers. Their page asks for the first two every 5 s.

export const getChargingStationBase = ({ sn }: Sn) =>
  apiRequest<ChargerBaseInfo | null>({ url: pathOf(API.charger, sn, 'basic_info'), params: { sn }, retry: 0 });

export const getChargingTimeArray = ({ sn }: Sn) =>
  apiRequest<ChargerTimeGroup[]>({ url: pathOf(API.charger, sn, 'timeArray'), params: { sn }, retry: 0 }).then(
    wholeList,
  );

export const requestChargingStart = (data: {
  chargerSN: string;
  runControlModelEnum: 'FAST_CHARGE' | 'GREEN_CHARGE';
}) => apiRequest({ url: API.chargingStart, method: 'post', data, retry: 0 });

export const requestChargingStop = ({ sn }: Sn) => apiRequest({ url: pathOf(API.chargingStop, sn), retry: 0 });

export const requestChargingSchedule = (sn: string) =>
  apiRequest({ url: pathOf(API.chargingSchedule, sn), method: 'post', retry: 0 });

export const postChargingTimeSet = (data: object) => apiRequest({ url: API.chargingTimes, method: 'post', data });

export const queryChargePowerGenerate = (data: Sn & PeriodQuery) =>
  apiRequest<HistoryChartData>({ url: API.chargerHistory, method: 'post', data }).then(wholeHistory);

export const queryChargeRunningHistory = (sn: string, date: string, fields: string[]) =>
  apiRequest<HistoryChartData>({
    url: API.chargerParams,
    method: 'post',
    data: { sn, date, dateType: 'DAY', fields },
  }).then(wholeHistory);

export const queryChargeParametersMenu = (sn: string) =>
  apiRequest<HistFieldGroup[]>({ url: pathOf(API.chargerFields, sn) }).then(wholeList);

export const queryChargeDefaultParamsMenu = () =>
  apiRequest<HistField[]>({ url: API.chargerDefaultFields }).then(wholeList);

// Diesel generators

export const getDgDetailInfo = ({ sn }: Sn) =>
  apiRequest<GeneratorDetail>({ url: pathOf(API.generator, sn, 'basic_info') });

export const getDgDevicePowerAndElectric = (params: Sn & PeriodQuery) =>
  apiRequest<HistoryChartData>({ url: pathOf(API.generator, params.sn, 'power_generate', 'selective'), params }).then(
    wholeHistory,
  );

/** As `getDeviceOtherInfo`. */
export const getDgDeviceRunningParams = (sn: string, queryText: string) =>
  apiRequest<HistoryChartData>({
    url: `${pathOf(API.generator, sn, 'running', 'history', 'selective')}?${queryText}`,
  }).then(wholeHistory);

export const getDgDeviceRunningParamsList = () => apiRequest<GeneratorFields>({ url: API.generatorFields });
