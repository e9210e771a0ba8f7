import type { DeviceValues } from '../capabilities/DeviceValues';
import { getArmAndDspVer } from '../capabilities/firmwareVersion';
import { kindOf, seriesOf } from '../identity/familyOf';
import { isGen2Device } from '../identity/isGen2Device';
import type { VersionRule } from './settingTypes';

export interface Versions {
  arm: number;
  dsp: number;
  hardVer?: number;
}

/** Tests the versions themselves, whatever the device. */
export function versionHolds(rule: VersionRule, versions: Versions): boolean {
  const operator = ['>=', '=', '<'].find((sign) => rule.includes(sign));
  if (!operator) throw new Error('未知判定类型');
  const [subject, limit] = rule.split(operator).map((part) => part.trim());
  if (subject !== 'arm' && subject !== 'dsp' && subject !== 'hardVer') return false;
  const version = versions[subject] ?? 0;
  if (operator === '>=') return version >= Number(limit);
  return operator === '=' ? version === Number(limit) : version < Number(limit);
}

/** Other families were all delivered with firmware that knows every setting they have. Nothing else is known of 33. */
export const versionMatters = (sn: string) => kindOf(sn) === 'hybrid' || seriesOf(sn) === '33' || isGen2Device(sn);

interface VersionQuestion {
  /** Values that hold the two firmware words. */
  v3Data: DeviceValues;
  equation: VersionRule;
  /** false: judge the versions for every series. */
  stepCheck?: boolean;
  sn?: string;
}

export function judgeByVersion({ v3Data, equation, stepCheck = true, sn = '' }: VersionQuestion): boolean {
  return (stepCheck && !versionMatters(sn)) || versionHolds(equation, getArmAndDspVer(v3Data));
}
