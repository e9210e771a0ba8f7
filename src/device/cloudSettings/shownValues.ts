import { numWay } from '@/core/format/formatHelpers';
import type { DeviceValues } from '../capabilities/DeviceValues';
import { splitCustomSwitch } from '../settings/customSwitchWord';
import { settingMap } from '../settings/settingMap';
import { shownRegisters } from '../settings/shownRegisters';
import { cloudSettingContext } from './cloudSettingContext';
import { getOvershootSlopeValue } from './getOvershootSlopeValue';

const isNumber = (value: unknown) => value !== undefined && value !== null && Number.isFinite(Number(value));

/** The values of a cloud reading as the pages show them, with those that follow from others. */
export function shownValues(sn: string, decoded: DeviceValues, ratedPower?: number | null): Record<string, unknown> {
  const values: Record<string, unknown> = {
    ...decoded,
    OvershootSlope: getOvershootSlopeValue(decoded),
    ...shownRegisters(decoded, settingMap, cloudSettingContext({ sn, values: decoded, ratedPower })),
  };
  if (isNumber(decoded.OverfrequencySagging)) values.OverfrequencySagging = numWay(decoded.OverfrequencySagging, 2);
  if (isNumber(decoded.customSwitch)) Object.assign(values, splitCustomSwitch(Number(decoded.customSwitch)));
  if (isNumber(decoded.MPPTScanning)) {
    for (const input of [1, 2, 3, 4])
      values[`MPPTScanning${input}`] = (Number(decoded.MPPTScanning) >> (input - 1)) & 1;
  }
  return values;
}
