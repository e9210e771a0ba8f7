import { dealValueSettingCodes } from './settingCodes';
import type { DeviceValues, SettingCode, SettingTable } from './settingTypes';
import { unset } from './shownRegisters';

/** Numbers that were never set show nothing, or "--" where one has to be entered. */
export function withoutUnset(values: DeviceValues, settingMap: SettingTable): DeviceValues {
  const blanks: Record<string, string> = {};
  for (const [code, setting] of Object.entries(settingMap)) {
    if (!('settingValueCoeff' in setting) || !(code in values)) continue;
    const value = Number(values[code] ?? unset);
    const register = setting.conversion ? value : Math.round(value * setting.settingValueCoeff);
    if (register === unset) blanks[code] = dealValueSettingCodes.includes(code as SettingCode) ? '--' : '';
  }
  return { ...values, ...blanks };
}
