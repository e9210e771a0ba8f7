import apiRequest from './httpClient';
import { pathOf } from './requestAddress';
import { wholeReply } from './wholeReply';

export const API = {
  meterStatus: '/meterCheck/getInerterBMSMeterStatus',
  meterCheck: '/meterCheck/startCheck',
  meterResult: '/meterCheck/getCheckResult',
  autoTestPreCheck: '/autoTest/preCheck',
  autoTestStatus: '/autoTest/status',
  autoTestReport: '/oss/_getAutoTestUrl',
  arcFaultStart: '/afci_check/send',
  arcFaultResult: '/afci_check/get',
};

type Sn = { sn: string };

type DeviceSn = { deviceSn: string };

export interface MeterCheckStatus {
  deviceStatus: number;
  faultArmFlag2: number;
  meterConnected: number;
  checking: number;
  meterStatus: number;
}

interface MeterCheckRow {
  inverterSide?: string | null;
  smartSide?: string | null;
  sensorAns?: string | null;
  resultDescri?: string | null;
}

export interface MeterCheckResult {
  bit0?: number | null;
  bit1?: number | null;
  bit2?: number | null;
  bit3?: number | null;
  meterCheckConfigVOS?: MeterCheckRow[] | null;
}

export const getInerterBMSMeterStatus = (params: Sn) =>
  apiRequest<MeterCheckStatus | null>({ url: API.meterStatus, params }).then(wholeReply);

/** Gives whether the check has started. */
export const startCtCheck = (sn: string, meterStatus: string) =>
  apiRequest<boolean>({ url: API.meterCheck, method: 'post', data: { sn, meterStatus }, retry: 0 });

export const getCheckResult = (params: Sn) =>
  apiRequest<MeterCheckResult | null>({ url: API.meterResult, params }).then(wholeReply);

export const preCheck = (params: DeviceSn) =>
  apiRequest<{ isChecked: boolean; deviceStatusAllow: boolean }>({ url: API.autoTestPreCheck, params });

/** "1" while the test runs, "2" when its report can be fetched, "-1" when there is none. */
export const checkStatus = (params: DeviceSn) =>
  apiRequest<{ result: string } | null>({ url: API.autoTestStatus, params }).then(wholeReply);

/** The address of the report in the language `local`. */
export const getAutoTestExportLink = (params: Sn & { local: string }) =>
  apiRequest<string | null>({ url: API.autoTestReport, params }).then(wholeReply);

export const startAfciCheck = (sn: string) => apiRequest({ url: pathOf(API.arcFaultStart, sn), retry: 0 });

/** "Success", "Failed", or another text while the test runs. */
export const getAfciCheckRes = (sn: string) => apiRequest<string>({ url: pathOf(API.arcFaultResult, sn) });
