import type { DeviceValues } from '../capabilities/DeviceValues';
import { parseProtocol, registerAt } from '../protocol/registerModel';
import { dealValueSettingCodes } from './settingCodes';
import type { NumberSetting, SettingCode, SettingTable } from './settingTypes';
import { unset } from './shownRegisters';

/** Whether a value stands for the unset register, whose last digits may not be shown. Two registers hold more than that. */
function isUnset(code: string, { conversion, settingValueCoeff }: NumberSetting, value: unknown): boolean {
  const number = Number(value ?? unset);
  const size = registerAt(Number(parseProtocol(code)))?.size;
  if (number === unset || conversion || size !== 1) return number === unset;
  const decimals = String(value).split('.')[1]?.length ?? 0;
  return Math.abs(number - unset / settingValueCoeff) <= 0.99 * 10 ** -decimals;
}

/** Numbers that were never set show nothing, or "--" where one has to be entered. */
export function withoutUnset(values: DeviceValues, settingMap: SettingTable): DeviceValues {
  const blanks: Record<string, string> = {};
  for (const [code, setting] of Object.entries(settingMap)) {
    if (!('settingValueCoeff' in setting) || !(code in values)) continue;
    if (isUnset(code, setting, values[code])) {
      blanks[code] = dealValueSettingCodes.includes(code as SettingCode) ? '--' : '';
    }
  }
  return { ...values, ...blanks };
}
