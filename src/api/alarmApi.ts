import apiRequest from './httpClient';
import type { Page, PageQuery } from './types';
import { wholePage } from './wholePage';

export const API = {
  query: '/app/distributor/alarm/queryalarm',
  statistics: '/app/distributor/alarm/queryalarmstatistics',
  count: '/app/distributor/alarm/queryalarmNums',
  detail: '/app/distributor/alarm/queryalarmdetails',
};

export interface AlarmRecord {
  /** One occurrence; `alarmId` is the code of its kind. */
  id: string;
  alarmId: string;
  alarmName: string;
  status: 'ERROR' | 'WARNING' | 'INFO';
  alarmStatus: string;
  /** "notRepaired" while the alarm lasts. */
  alarmStatusType: string;
  stationId?: string;
  stationName: string;
  deviceSN: string;
  deviceName?: string;
  /** A `DeviceCategory`. */
  deviceType?: string;
  deviceExists?: boolean;
  machineType?: string;
  meterType?: string | null;
  beginAlarmTime: string;
  endAlarmTime?: string;
  stationUTC: string;
  reasonDesc?: string;
  handDesc?: string;
}

export interface AlarmFilter {
  text: string;
  alarmStatus: 'CURRENT' | 'HISTORY' | 'ALL';
  beginQueryTime?: string;
  endQueryTime?: string;
  alarmId?: string;
  alarmName?: string;
  stationId?: string;
  alarmType?: string[];
  alarmCodes?: string[];
}

export type AlarmQuery = AlarmFilter & PageQuery & { sortField?: string; sortRule?: 'ASC' | 'DESC' };

export const getWarnPages = (data: AlarmQuery) =>
  apiRequest<Page<AlarmRecord>>({ url: API.query, method: 'post', data }).then(wholePage);

export const warnCount = (data: AlarmFilter) =>
  apiRequest<{ totalAlarmCount: number; historyAlarmCount: number; currentAlarmCount: number }>({
    url: API.statistics,
    method: 'post',
    data,
  });

/** How many alarms a device has; the charger's page asks every 5 s. */
export const queryalarmNums = (params: { sn: string }) => apiRequest<number>({ url: API.count, params, retry: 0 });

/** `alarmId` is here the `id` of the occurrence. */
export const getWarnDetail = (params: { alarmId: string }) => apiRequest<AlarmRecord>({ url: API.detail, params });
