import type { DeviceValues } from '../capabilities/DeviceValues';
import type { CurrentValue, SettingCode, SettingContext } from './settingTypes';

/** `edited` holds what was changed or chosen on the page, in shown units like the values read. */
export function valueLookup(values: DeviceValues, edited: DeviceValues = {}): Pick<SettingContext, 'current' | 'read'> {
  const read = (code: SettingCode) => values[code] as CurrentValue;
  return { read, current: (code) => (edited[code] as CurrentValue) ?? read(code) };
}
