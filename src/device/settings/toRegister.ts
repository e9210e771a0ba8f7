import BigNumber from 'bignumber.js';
import { isValidIP } from '@/core/format/inputValidators';
import { parseNumber } from '@/core/format/parseNumber';
import { timeToMinutes, wordOfTime } from '../capabilities/timeWords';
import { ByteUtil } from '../protocol/ByteUtil';
import { exportLimitRegister } from './exportLimit';
import { protectionPeriods } from './protectionPeriods';
import type { NumberSetting, SettingContext, SettingDefinition } from './settingTypes';

/** "007" is another password than "7". */
export const holdsText = (setting: SettingDefinition) => setting.type === 'string' || 'isText' in setting;

function numberRegister(setting: NumberSetting, shown: number, context: SettingContext): number | undefined {
  if (setting.conversion === 'exportLimit') return exportLimitRegister(shown, context);
  if (setting.conversion === 'protectionPeriods') {
    // New from the factory a device tells that it has no grid code; one that tells nothing may count in other periods.
    const safetySetting = context.read('safetySetting') ?? undefined;
    return safetySetting === undefined ? undefined : protectionPeriods(shown, { safetySetting });
  }
  return new BigNumber(shown).times(setting.settingValueCoeff).integerValue(BigNumber.ROUND_HALF_UP).toNumber();
}

/** What goes into the register for a value as it is shown; undefined when there is no such register value. */
export function toRegister(
  setting: SettingDefinition,
  shown: string | number,
  context: SettingContext,
): number | string | undefined {
  const text = String(shown);
  if (holdsText(setting)) return text;
  if (setting.type === 'ipv4') return isValidIP(text) ? new ByteUtil().ipToDecimal(text) : undefined;
  if (setting.type === 'datePicker') return Number.isNaN(timeToMinutes(text)) ? undefined : wordOfTime(text);
  const value = parseNumber(text);
  if (value === undefined) return undefined;
  return 'settingValueCoeff' in setting ? numberRegister(setting, value, context) : value;
}
