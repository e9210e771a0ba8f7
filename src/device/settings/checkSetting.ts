import { isValidIP } from '@/core/format/inputValidators';
import { forDevice } from './settingTexts';
import type { NumberSetting, RangeText, SettingContext, SettingDefinition, SettingMessage } from './settingTypes';
import { valueRange } from './valueRange';

const numeral = /^[-+]?(\d+\.?\d*|\.\d+)$/;
const registerBytes = 40;

function rangeMessage(range: RangeText, style: NumberSetting['rangeStyle']): SettingMessage {
  const hyphened = `: ${range.slice(1, -1).replace(/, ?/, '-')}`;
  if (style === 'twice') return [range, hyphened];
  const shown = { hyphen: hyphened, plain: range, brackets: `: ${range}` }[style ?? 'brackets'];
  return ['directConnection.basicParams.range', shown];
}

function decimalsMessage(decimals: number, { link }: SettingContext): SettingMessage {
  if (decimals === 0) return ['directConnection.pleaseEnterInteger'];
  if (link === 'cloud') return [{ key: 'reserveDecimalPlaces', xxx: String(decimals) }];
  return ['directConnection.pleaseReserve', String(decimals), 'directConnection.decimalPlaces'];
}

function checkNumber(setting: NumberSetting, text: string, context: SettingContext): SettingMessage | undefined {
  const rangeText = forDevice(setting.settingValueDesc, context);
  if (!rangeText) return undefined;
  const range = valueRange(rangeText);
  const value = numeral.test(text) ? Number(text) : Number.NaN;
  if (!range.holds(value)) return rangeMessage(rangeText, setting.rangeStyle);

  const conflict = setting.crossCheck?.(value, context);
  if (conflict) return [conflict];

  // The direct pages judge the number ("5.0" is whole), the cloud pages the text.
  const [, decimals] = (context.link === 'direct' ? String(value) : text).split('.');
  const tooMany = decimals !== undefined && (range.decimals === 0 || decimals.length > range.decimals);
  return tooMany ? decimalsMessage(range.decimals, context) : undefined;
}

/** Tests what the user typed; nothing when it can be written. A comma counts as a decimal point. */
export function checkSetting(
  setting: SettingDefinition,
  input: string,
  context: SettingContext,
): SettingMessage | undefined {
  switch (setting.type) {
    case 'float':
    case 'range':
    case '':
      return checkNumber(setting, input.replace(',', '.'), context);
    case 'ipv4':
      return isValidIP(input) ? undefined : setting.message;
    case 'string':
      return new TextEncoder().encode(input).length <= registerBytes ? undefined : setting.message;
    default:
      return undefined;
  }
}
