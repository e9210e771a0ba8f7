import { wholeList } from '@/api/wholeList';
import type { FirmwareDeviceV1, IdV1, UpgradeRecordV1 } from '@/core/navigation/params/v1/records';
import { get, post } from './request';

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
  latestFirmware?: FirmwareFile[] | null;
}

export interface UpgradeOrderV1 extends Pick<FirmwareFilesV1, 'oldVersion' | 'newVersion' | 'stationId'> {
  sn: string;
  filesList?: readonly (FirmwareFile & { fileName?: string | null })[];
}

export interface UpgradeProgressV1 {
  upgradeStatus: number;
  modelType?: string | null;
  beforeVersion?: string | null;
  afterVersion?: string | null;
  progressList?: { fileId: IdV1; startTime?: string | null; endTime?: string | null; process?: number | null }[] | null;
}

export interface UpgradeQueryV1 {
  upgradeStatus: readonly number[];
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
  post<FirmwareDeviceV1[] | null>({ url: '/sys/burn/getDevicesForBurn', data }).then(wholeList);

export async function queryFirmwareInfoBySN(params: { deviceSn: string }): Promise<FirmwareFilesV1 | null> {
  const files = await get<FirmwareFilesV1 | null>({ url: '/sys/burn/getFirmWareFilesV2', params });
  return files && { ...files, latestFirmware: wholeList(files.latestFirmware) };
}

export const updateFirmware = (data: UpgradeOrderV1) => post({ url: '/sys/burn/burnDeviceV2', data });

export const queryFirmwareHistory = (data: UpgradeQueryV1) =>
  post<UpgradeRecordV1[] | null>({ url: '/sys/burn/getPageListV2APP', data }).then(wholeList);

export async function queryUpdateProgress(params: { upgradeId: IdV1 }): Promise<UpgradeProgressV1 | null> {
  const upgrade = await get<UpgradeProgressV1 | null>({ url: '/sys/burn/getBurnProgressV2', params });
  return upgrade && { ...upgrade, progressList: wholeList(upgrade.progressList) };
}
