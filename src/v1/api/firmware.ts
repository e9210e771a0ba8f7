import type { IdV1 } from '@/core/navigation/params/v1/records';
import { get, post } from './request';

/** A device that newer firmware waits for. */
export interface FirmwareDeviceV1 {
  sn: string;
  deviceName?: string | null;
  deviceType?: string | null;
  stationName?: string | null;
  latestVersion?: string | null;
}

interface FirmwareFile {
  fileId: IdV1;
  firmWareVersion?: string | null;
  /** What is new in it. */
  content?: string | null;
}

export interface FirmwareFilesV1 {
  oldVersion?: string | null;
  newVersion?: string | null;
  stationId?: IdV1 | null;
  latestFirmware?: readonly FirmwareFile[] | null;
}

export interface UpgradeOrderV1 extends Pick<FirmwareFilesV1, 'oldVersion' | 'newVersion' | 'stationId'> {
  sn: string;
  filesList?: readonly (FirmwareFile & { fileName?: string | null })[];
}

/** 0 to 2 under way, 3 succeeded, 4 failed. */
type UpgradeStatus = number;

export interface UpgradeRecordV1 {
  upgradeId: IdV1;
  deviceSn: string;
  upgradeStatus: UpgradeStatus;
  deviceName?: string | null;
  deviceTypeName?: string | null;
  stationName?: string | null;
  createTime?: string | null;
  upgradeVersion?: string | null;
}

export interface UpgradeProgressV1 {
  upgradeStatus: UpgradeStatus;
  modelType?: string | null;
  beforeVersion?: string | null;
  afterVersion?: string | null;
  progressList?:
    | readonly { fileId: IdV1; startTime?: string | null; endTime?: string | null; process?: number | null }[]
    | null;
}

export interface UpgradeQueryV1 {
  upgradeStatus: readonly UpgradeStatus[];
  deviceType: readonly number[];
  /** Days, "YYYY-MM-DD", or empty. */
  createTime: string;
  endTime: string;
  /** Minutes from UTC, east positive. */
  timeZoneOffset: number;
  snOrName: string;
}

/** Those with newer firmware among some devices, or found by serial number or station. */
export const queryFirmwareDevice = (data: { snList: readonly string[] } | { snOrStation: string }) =>
  post<readonly FirmwareDeviceV1[] | null>({ url: '/sys/burn/getDevicesForBurn', data });

export const queryFirmwareInfoBySN = (params: { deviceSn: string }) =>
  get<FirmwareFilesV1 | null>({ url: '/sys/burn/getFirmWareFilesV2', params });

export const updateFirmware = (data: UpgradeOrderV1) => post({ url: '/sys/burn/burnDeviceV2', data });

export const queryFirmwareHistory = (data: UpgradeQueryV1) =>
  post<readonly UpgradeRecordV1[] | null>({ url: '/sys/burn/getPageListV2APP', data });

export const queryUpdateProgress = (params: { upgradeId: IdV1 }) =>
  get<UpgradeProgressV1 | null>({ url: '/sys/burn/getBurnProgressV2', params });
