import type { IdV1 as Id } from '@/core/navigation/params/v1/records';
import { type PageReplyV1, pageV1 } from './pageV1';
import { get, post } from './request';
import type { WarnConfigV1 } from './types';

export interface WarnRecordV1 {
  id: Id;
  warnName?: string;
  /** 1 fault, anything else protection. */
  warnType?: number;
  /** 1 active, anything else cleared. */
  warnStatus?: number;
  startTime?: string;
  endTime?: string;
  stationId?: Id;
  stationName?: string;
  deviceId?: Id;
  deviceName?: string;
  deviceSn?: string;
  deviceType?: number;
  masterOrSlave?: number | null;
  reason?: string;
  dealAction?: string;
}

/** What is searched for; an empty text is no condition. */
export interface WarnQueryV1 {
  warnType: number | '';
  warnStatus: number | '';
  /** Days, "YYYY-MM-DD". */
  startTime: string;
  endTime: string;
  /** Of a device. */
  nameOrSn: string;
  warnCode: string;
}

/** Minutes east of UTC: in what times are told. */
const offSet = () => -new Date().getTimezoneOffset();

export const getWarnList = (query: WarnQueryV1 & { pageNum: number }) =>
  get<PageReplyV1<WarnRecordV1> | null>({
    url: '/sys/warnlog/getPageList',
    params: { ...query, pageSize: 20, offSet: offSet() },
  }).then(pageV1);

/** How many there are of each type. */
export const getWarnType = () =>
  get<{ faultNum?: number; protectNum?: number } | null>({ url: '/sys/warnlog/getWarnTypeSum' });

/** The codes that have occurred, with their names. */
export const getExistWarnCode = (warnType: WarnQueryV1['warnType']) =>
  get<Record<string, string> | null>({ url: `/sys/warnlog/getExistWarnCode?warnType=${warnType}` });

export const getWarnDetailV1 = (warnId: Id) =>
  get<WarnRecordV1 | null>({ url: '/sys/warnlog/getInfo', params: { warnId, offSet: offSet() } });

export const getWarnSetting = () => get<WarnConfigV1 | null>({ url: '/sys/warn/config/_get' });

/** Takes the whole record. */
export const editWarnSetting = (data: WarnConfigV1) => post({ url: '/sys/warn/config/_edit', data });
