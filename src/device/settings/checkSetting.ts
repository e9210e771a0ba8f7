import BigNumber from 'bignumber.js';
import { isValidIP } from '@/core/format/inputValidators';
import { mayBeThousands } from '@/core/format/mayBeThousands';
import { parseNumber } from '@/core/format/parseNumber';
import { ByteUtil } from '../protocol/ByteUtil';
import { label } from './settingBuilders';
import { forDevice } from './settingTexts';
import type { NumberSetting, RangeText, SettingContext, SettingDefinition, SettingMessage } from './settingTypes';
import { valueRange } from './valueRange';

const registerBytes = 40;
const plainNumber = /^(0|[1-9]\d*)$/;

function rangeMessage(range: RangeText, style: NumberSetting['rangeStyle']): SettingMessage {
  if (style === 'bare') return [label(range)];
  const written = style === 'hyphen' ? range.slice(1, -1).replace(/, ?/, '-') : range;
  return ['directConnection.basicParams.range', label(`: ${written}`)];
}

function decimalsMessage(decimals: number, { link }: SettingContext): SettingMessage {
  if (decimals === 0) return ['directConnection.pleaseEnterInteger'];
  if (link === 'cloud') return [{ key: 'reserveDecimalPlaces', xxx: String(decimals) }];
  return ['directConnection.pleaseReserve', label(String(decimals)), 'directConnection.decimalPlaces'];
}

function checkNumber(
  setting: NumberSetting,
  input: string,
  context: SettingContext,
  isTyped: boolean,
): SettingMessage | undefined {
  const rangeText = forDevice(setting.settingValueDesc, context);
  if (!rangeText) return undefined;
  const range = valueRange(rangeText);
  const value = parseNumber(input) ?? Number.NaN;
  // As a thousand it may well lie in the range.
  if (Number.isNaN(value) && mayBeThousands(input.replace(' ', ','))) return ['base.noNumber'];
  if (!range.holds(value)) return rangeMessage(rangeText, setting.rangeStyle);

  const conflict = setting.crossCheck?.(value, context);
  if (conflict) return [conflict];
  if (!isTyped) return undefined;

  // The direct pages judge the number ("5.0" is whole), the cloud pages mostly the text.
  const isNumberJudged = (context.link === 'direct' || setting.isNumberJudged) && !mayBeThousands(input);
  const judged = isNumberJudged ? new BigNumber(value).toFixed() : input.trim();
  const [, decimals] = judged.split(/[.,]/);
  const tooMany = decimals !== undefined && (range.decimals === 0 || decimals.length > range.decimals);
  if (tooMany) return decimalsMessage(range.decimals, context);
  return setting.isPlain && !plainNumber.test(input) ? rangeMessage(rangeText, setting.rangeStyle) : undefined;
}

/** Tests what the user typed, or what the device holds, with all its decimals; nothing when it can be written. */
export function checkSetting(
  setting: SettingDefinition,
  input: string,
  context: SettingContext,
  isTyped = true,
): SettingMessage | undefined {
  switch (setting.type) {
    case 'float':
    case 'range':
    case '':
      return checkNumber(setting, input, context, isTyped);
    case 'ipv4':
      return isValidIP(input) ? undefined : setting.message;
    case 'string':
      return new ByteUtil().str2UintByteArray(input).length <= registerBytes ? undefined : setting.message;
    default:
      return undefined;
  }
}
