import { usedSwitchBits } from './customSwitchWord';
import type { SettingCode } from './settingTypes';

/** What can still be changed on the slave of a parallel system. */
export const slaveCanSettingCodes: readonly SettingCode[] = [
  'batteryMode',
  'jointProtect',
  'joinStopSOC',
  'leaveSOCProtect',
  'leaveStopSOC',
  'chargedEndSoc',
  'deviceRole',
  'OffGridParallelAddress',
  'OffGridParallelNumber',
  'outputDelayTime',
  ...usedSwitchBits,
];

/** Numbers that show "--" while the device has none. */
export const dealValueSettingCodes: readonly SettingCode[] = ['OffGridParallelNumber', 'OffGridParallelAddress'];
