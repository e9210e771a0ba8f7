import { i18nFormat } from '@/core/i18n/i18nCore';
import type { TextKey } from '@/i18n/dictionary';

export { languageMap } from './languageMap';

const brand = { color: '#676CC4', bgColor: 'rgba(103, 108, 196, 0.06)' };
const green = { color: '#61ac62', bgColor: 'rgba(97, 172, 98, 0.06)' };
const orange = { color: '#DA914E', bgColor: 'rgba(218, 145, 78, 0.06)' };
const red = { color: '#DA4E51', bgColor: 'rgba(218, 78, 81, 0.06)' };
const grey = { color: '#969696', bgColor: 'rgba(150, 150, 150, 0.06)' };

/** The tabs of the station lists, by their place in the row. */
export const getStationStatusMap = () => ({
  0: { id: 0, status: 'ALL', translateKey: 'base.all' as TextKey, ...brand },
  1: { id: 1, status: 'ONLINE', translateKey: 'state.normal' as TextKey, ...green },
  2: { id: 2, status: 'PARTIALLY_OFFLINE', translateKey: 'state.partOffline' as TextKey, ...orange },
  3: { id: 3, status: 'FAULT', translateKey: 'station.fail' as TextKey, ...red },
  4: { id: 4, status: 'OFFLINE', translateKey: 'state.allOffline' as TextKey, ...grey },
});

/** The tabs of the alarm lists, in their order. */
export const getWarnStatusMap = () => [
  { status: 'CURRENT' as const, name: 'warn.currentAlarm' as TextKey, ...red },
  { status: 'HISTORY' as const, name: 'warn.historyAlarm' as TextKey, ...grey },
  { status: 'ALL' as const, name: 'base.all' as TextKey, ...brand },
];

const runStates = {
  0: 'device.standby',
  1: 'device.standby',
  2: 'overView.geElectricity',
  3: 'device.fault',
  4: 'device.standby',
  5: 'overView.geElectricity',
  '-1': 'device.offline',
} satisfies Record<string, TextKey>;

/** What a device is doing, by the code that the server reports, named in the current language. */
export const deviceStatusMap = () =>
  Object.fromEntries(Object.entries(runStates).map(([id, key]) => [id, { id: Number(id), name: i18nFormat(key) }]));
