import type { InverterTypeEnum } from '@/core/enums/InverterTypeEnum';
import { floatCalculator } from '@/core/format/floatCalculator';
import { directConnect } from '@/core/session/sessionGlobals';
import type { DeviceValues } from '../capabilities/DeviceValues';
import { powerOfText } from '../capabilities/ratedPower';
import { exportLimitBounds, exportLimitRegister, isPercentLimit, shownExportLimit } from '../settings/exportLimit';
import { versionHolds, versionMatters } from '../settings/judgeByVersion';
import type { VersionRule } from '../settings/settingTypes';

// The export limit and the firmware rules for the device of the running direct session.

export interface DirectDeviceInfo {
  sn: string;
  deviceType: InverterTypeEnum;
  /** Rated power of the model, such as "10.00kW". */
  standardPower?: string;
}

/** `systemWatts` is the rated power of a whole parallel system, as its master tells it. */
const deviceOf = ({ sn, deviceType, standardPower }: DirectDeviceInfo, systemWatts: unknown) => ({
  link: 'direct' as const,
  sn,
  deviceType,
  deviceRole: directConnect.deviceRole ?? undefined,
  ratedPower: powerOfText(standardPower),
  systemRatedPower: (Number(systemWatts) || 0) / 1000,
  arm: directConnect.armVer,
});

export interface ShownExportLimit {
  value: string;
  /** The limit is a percentage and needs the title and the unit of one. */
  oldTitileFlag: boolean;
}

/** The export limit that was read, in percent with one decimal, as people see it: in kW where a rated power is known. */
export function dealUpPowerPct03Result(info: DirectDeviceInfo, values: DeviceValues): string;
export function dealUpPowerPct03Result(info: DirectDeviceInfo, values: DeviceValues, withUnit: true): ShownExportLimit;
export function dealUpPowerPct03Result(
  info: DirectDeviceInfo,
  values: DeviceValues,
  withUnit: false,
  withFlag: true,
): ShownExportLimit;
export function dealUpPowerPct03Result(
  info: DirectDeviceInfo,
  { upPowerPct, systemRatedPower }: DeviceValues,
  withUnit = false,
  withFlag = withUnit,
): string | ShownExportLimit {
  const device = deviceOf(info, systemRatedPower);
  const oldTitileFlag = isPercentLimit(device);
  const isRead = upPowerPct !== undefined && upPowerPct !== null && upPowerPct !== '';
  const shown = isRead ? shownExportLimit(floatCalculator.accMul(String(upPowerPct), 10), device)! : '';
  const unit = oldTitileFlag ? '%' : 'kW';
  return withFlag ? { value: isRead && withUnit ? shown + unit : shown, oldTitileFlag } : shown;
}

/** The register value of an export limit that was typed. */
export const dealUpPowerPct16Result = (info: DirectDeviceInfo, systemWatts: unknown, value: number): number =>
  exportLimitRegister(value, deviceOf(info, systemWatts))!;

/** The export limits that can be typed, in kW or, without a known rated power, in percent. */
export const dealUpPowerPctRange = (info: DirectDeviceInfo, values: DeviceValues): { start: number; end: number } =>
  exportLimitBounds(deviceOf(info, values.systemRatedPower));

/** The range that a setting in percent tells. */
export const getPercentSettingValueDesc = () => '[-100, 100]';

/** Whether the firmware of the device in session meets a rule; series that need no test always do. */
export function judgeByVersionForDirect(
  rule: VersionRule,
  sn: string,
  { hardVersion1, hardVersion2 } = { hardVersion1: 0, hardVersion2: 0 },
): boolean {
  const { armVer: arm, dspVer: dsp } = directConnect;
  return !versionMatters(sn) || versionHolds(rule, { arm, dsp, hardVer: Number(`${hardVersion1}.${hardVersion2}`) });
}
