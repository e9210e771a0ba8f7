import type { MeterCheckResult, MeterCheckStatus } from '@/api/deviceTestApi';
import type { Query } from '@/api/requestAddress';
import { wholeList } from '@/api/wholeList';
import { wholeReply } from '@/api/wholeReply';
import type { IdV1, SettingLogRecord } from '@/core/navigation/params/v1/records';
import { type PageReplyV1, pageV1 } from './pageV1';
import { get, post } from './request';

export interface SettingLogDetail {
  settingContentCode: string;
  settingName?: string | null;
  settingContentValue?: string | number | null;
}

export const checkMeterStatus = (params: { sn: string }) =>
  get<MeterCheckStatus | null>({ url: '/sys/meterCheck/getInerterBMSMeterStatus', params }).then(wholeReply);

/** Gives whether the check has started. */
export const startCheck = (sn: string, meterStatus: string) =>
  post<boolean>({ url: '/sys/meterCheck/startCheck', data: { sn, meterStatus } });

export const checkResult = (params: { sn: string }) =>
  get<MeterCheckResult | null>({ url: '/sys/meterCheck/getCheckResult', params }).then(wholeReply);

export const getDeviceLogList = (params: { pageNum: number; pageSize: number; snOrName: string }) =>
  get<PageReplyV1<SettingLogRecord> | null>({ url: '/sys/deviceSettingLog/getPageList', params }).then(pageV1);

export const getDeviceLogDetails = (params: { settingLogId: IdV1 }) =>
  get<SettingLogDetail[] | null>({ url: '/sys/deviceSettingLog/getDetailList', params }).then(wholeList);

export const autoTestStart = (params: Query) => get({ url: '/sys/autoTest/start', params });

/** "1" while the test runs, "2" when its report can be fetched, "-1" when there is none. */
export const getAutoTestStatus = (params: { deviceSn: string; timeFormat?: string }) =>
  get<{ result?: string } | null>({ url: '/sys/autoTest/status', params }).then(wholeReply);

/** The address of the report in the language `local`. */
export const getAutoTestExportLinkV1 = (params: { sn: string; local: string }) =>
  get<string | null>({ url: '/img/oss/_getAutoTestUrl', params }).then(wholeReply);

/** The host of the file store. */
export const getExportLinkV1 = () =>
  get<string | null>({ url: '/img/oss/_getUrl', params: { sn: '' } }).then(wholeReply);
