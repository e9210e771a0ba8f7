import type { PriceErrorLogEntry } from '@/core/navigation/params/intelligent';
import { getQueryUrl } from './deviceMetaApi';
import apiRequest, { type Patience } from './httpClient';
import { patience } from './patience';
import { pathOf, type Query } from './requestAddress';
import type { AdvancedDynamicSetting, DynamicPriceUserSetting, Page, PageQuery } from './types';
import { wholePage } from './wholePage';
import { wholeReply } from './wholeReply';

export { GetDynamicSetting as getDynamicElecPriceUserSetting } from './stationApi';

export const API = {
  fileHost: '/oss/_getUrl',
  fileExists: '/oss/isExistFile',
  workStatus: '/data/inverter/status',
  firmwareVersion: '/app/firmware/version',
  firmwareBurn: '/app/firmware/burn/save',
  firmwareStatus: '/app/firmware/burnStatus',
  familyUpgrade: '/kxv/check',
  socSearch: '/bat_charge/search',
  socSend: '/bat_charge/send',
  priceSettings: '/dynamic_elec_price/user_settings',
  advancedPriceSettings: '/dynamic_elec_price/user_advanced_settings',
  priceErrorLogs: '/dynamic_elec_price/error_logs',
  deviceLogs: '/app/distributor/station/v2/device/logs',
  deviceLogDetail: '/app/distributor/station/v2/device/logs/detail',
  generatorLogs: '/triple/log',
  registers: '/pc/remote/query/params',
};

/** Sent back whole to order the upgrade. */
export interface FirmwareVersionInfo {
  beforeVersion: string;
  afterVersion: string | null;
  /** "UP_TO_DATE" when there is nothing newer. */
  deviceFirmwareType: string;
  /** The description once for each language, named by `v`. */
  firmwareReqs?: { firmwareType: string; hardwareVersionDesc: { v: string; desc: string }[] }[] | null;
}

export interface SocCalibration {
  option: string;
  recentRunTime: string;
  initTime: string;
  stationUTC: string;
}

export type LogQuery = PageQuery & {
  startTime: string;
  endTime: string;
  logType: string;
  operator: string;
  source: string;
  sortField: string;
  sortRule: 'ASC' | 'DESC';
};

export interface DeviceLogEntry {
  id: string;
  logTypeEnum: string;
  operateTime: string;
  stationUTC: string;
  logType: string;
  operator: string;
  content?: { address: string; value: string }[] | null;
}

export interface DeviceLogDetail {
  sn: string;
  deviceName: string;
  stationName: string;
  operateTime: string;
  stationUTC: string;
  logType: string;
  operator: string;
  content?: { key?: string; address: string; value: string }[] | null;
  jsonDetail?: { preVersion: string; afterVersion: string } | null;
  /** The periods of a time-of-use plan. */
  attachment?: { params: Record<string, string>[] } | null;
}

/** The host of the file store, without a scheme. */
export const getExportLink = (sn = '') =>
  apiRequest<string | null>({ url: API.fileHost, params: { sn } }).then(wholeReply);

/** Whether an ordered document is ready; asked every second. */
export const isExistFile = (path: string) =>
  apiRequest<boolean>({ url: API.fileExists, params: { url: path }, retry: 0 });

export const checkSingleInverterWordStatus = (query: { deviceSn: string }) =>
  apiRequest<{ mantainStatus: boolean; workStatus: number }>({
    url: API.workStatus + getQueryUrl(query),
    ...patience,
  });

export const getFirmwareVersion = ({ sn }: { sn: string }, patience?: Patience) =>
  apiRequest<FirmwareVersionInfo>({ url: pathOf(API.firmwareVersion, sn), ...patience });

export const submitFirmware = (data: FirmwareVersionInfo & { deviceSN: string }) =>
  apiRequest({ url: API.firmwareBurn, method: 'post', data, retry: 0, tellsLoss: true });

export const checkFirmwareStatus = (query: Query) => apiRequest({ url: API.firmwareStatus + getQueryUrl(query) });

/** Upgrades all devices that `getKXVCheck` names. */
export const submitKXVFirmware = (stationId: string) =>
  apiRequest({ url: pathOf(API.familyUpgrade, stationId), method: 'post', retry: 0, tellsLoss: true });

export const getSocInformation = ({ deviceSN }: { deviceSN: string }) =>
  apiRequest<SocCalibration | null>({ url: pathOf(API.socSearch, deviceSN) });

export const sendSocInformation = (data: { deviceSN: string; option: string }) =>
  apiRequest<boolean>({ url: API.socSend, method: 'post', data, retry: 0 });

export const saveDynamicElecPriceUserSetting = (sn: string, data: DynamicPriceUserSetting) =>
  apiRequest({ url: pathOf(API.priceSettings, sn), method: 'post', data });

export const getDynamicElecPriceAdvancedSetting = (sn: string) =>
  apiRequest<AdvancedDynamicSetting>({ url: pathOf(API.advancedPriceSettings, sn) });

export const saveDynamicElecPriceAdvancedSetting = (sn: string, data: AdvancedDynamicSetting) =>
  apiRequest<boolean>({ url: pathOf(API.advancedPriceSettings, sn), method: 'post', data });

export const getDynamicErrorLog = (sn: string, data: LogQuery) =>
  apiRequest<Page<PriceErrorLogEntry>>({ url: pathOf(API.priceErrorLogs, sn), method: 'post', data }).then(wholePage);

export const getDeviceLog = (sn: string, data: LogQuery) =>
  apiRequest<Page<DeviceLogEntry>>({ url: pathOf(API.deviceLogs, sn), method: 'post', data }).then(wholePage);

export const getDieselLog = (sn: string, data: LogQuery) =>
  apiRequest<Page<DeviceLogEntry>>({ url: pathOf(API.generatorLogs, sn), method: 'post', data }).then(wholePage);

export const getDeviceLogDetail = (params: { logId: string; logTypeEnum: string }) =>
  apiRequest<DeviceLogDetail>({ url: API.deviceLogDetail, params });

export const queyAllV3Data = (params: Query) => apiRequest({ url: API.registers, method: 'post', params });
