import apiRequest from './httpClient';
import { pathOf, type Query } from './requestAddress';

export { getWarnDetail, getWarnPages } from './alarmApi';

export const API = {
  query: '/pc/distributor/alarm/queryAlarmFilter',
  edit: '/pc/distributor/alarm/editAlarmFilter',
  statistics: '/app/distributor/alarm/querystatistics',
};

/** Every alarm that a device can raise, and whether it is hidden. */
export interface AlarmVisibility {
  errors: { alarmId: string; alarmName: string; hide: boolean }[];
}

export const queryAlarmFilter = (sn: string) => apiRequest<AlarmVisibility>({ url: pathOf(API.query, sn) });

/** `errorIds` are the `alarmId`s of all alarms to hide. */
export const editAlarmFilter = (data: { sn: string; errorIds: string[] }) =>
  apiRequest({ url: API.edit, method: 'post', data });

export const getWarnCount = (params: Query) => apiRequest({ url: API.statistics, params });
