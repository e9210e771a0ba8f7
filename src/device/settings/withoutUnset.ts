import type { DeviceValues } from '../capabilities/DeviceValues';
import { parseProtocol, registerAt } from '../protocol/registerModel';
import { dealValueSettingCodes } from './settingCodes';
import type { NumberSetting, SettingCode, SettingTable } from './settingTypes';
import { unset } from './shownRegisters';

/** Whether a value stands for unset registers, all of whose bits are on. Its last digits may not be shown. */
function isUnset(code: string, { conversion, settingValueCoeff }: NumberSetting, value: unknown): boolean {
  const number = Number(value ?? unset);
  if (number === unset || conversion) return number === unset;
  const size = registerAt(Number(parseProtocol(code)))?.size ?? 1;
  const highest = 2 ** (16 * size) - 1;
  const decimals = String(value).split('.')[1]?.length ?? 0;
  return Math.abs(number - highest / settingValueCoeff) <= 0.99 * 10 ** -decimals;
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
