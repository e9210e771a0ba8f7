import apiRequest, { BV_Post } from './httpClient';
import { pathOf } from './requestAddress';
import type { Page, PageQuery } from './types';
import { wholeList } from './wholeList';
import { wholePage } from './wholePage';

export const API = {
  list: '/app/firmware/device/upgradeList',
  records: '/app/firmware/device/firmware/upgradeRecord',
  detail: '/app/firmware/device/firmware/upgradeDetail',
};

export type BurnStatus = 'BURN_INIT' | 'BURNING' | 'BURN_SUCCESS' | 'BURN_FAILED';

export interface UpgradableDevice {
  id: string;
  sn: string;
  deviceName: string;
  deviceModel: string;
  stationName: string;
  lastestVersion: string;
}

export interface FirmwareUpgradeRecord {
  id: string;
  sn: string;
  deviceName: string;
  deviceModel: string;
  stationName: string;
  status: BurnStatus;
  createTime: string;
  afterVersion: string;
}

export interface FirmwareUpgradeDetail {
  sn: string;
  deviceName: string;
  deviceModel: string;
  stationName: string;
  createTime: string;
  preVersion: string;
  afterVersion: string;
  result: BurnStatus;
  burnInfos: { burnStatus: BurnStatus; progress: string | number; startTime: string; endTime?: string | null }[];
}

type UpgradeFilter = PageQuery & {
  sn: string | null;
  orgSearch: string | null;
  stationName: string | null;
  deviceType: string | null;
  deviceModel: string | null;
};

type UpgradeRecordFilter = PageQuery & {
  sn: string | null;
  startTime: string | null;
  endTime: string | null;
  result?: BurnStatus[] | null;
  deviceTypes?: string[] | null;
  operator: string | null;
  sortField: string | null;
  sortRule: 'ASC' | 'DESC';
};

export const getUpgradeList = (data: UpgradeFilter) => BV_Post<Page<UpgradableDevice>>(API.list, data).then(wholePage);

export const getUpgradeRecordList = (data: UpgradeRecordFilter) =>
  BV_Post<Page<FirmwareUpgradeRecord>>(API.records, data).then(wholePage);

export async function getUpgradeDetail({ taskId }: { taskId: string }): Promise<FirmwareUpgradeDetail> {
  const detail = await BV_Post<FirmwareUpgradeDetail>(pathOf(API.detail, taskId));
  return detail && { ...detail, burnInfos: wholeList(detail.burnInfos) };
}

/** Whether an upgrade of the device waits or runs. It takes no long wait, and whoever asks tells of a failure. */
export async function isUpgrading(sn: string): Promise<boolean> {
  const result: BurnStatus[] = ['BURN_INIT', 'BURNING'];
  const data = { sn, result, sortRule: 'DESC', pageNo: 1, pageSize: 10 };
  const { content } = await apiRequest<Page<FirmwareUpgradeRecord>>({
    url: API.records,
    method: 'post',
    data,
    timeout: 10_000,
    retry: 1,
    tellsLoss: true,
  }).then(wholePage);
  return content.some((task) => task.sn === sn && result.includes(task.status));
}
