import { decimalFormatter, numWay } from '@/core/format/formatHelpers';
import { parseNumber } from '@/core/format/parseNumber';
import type { CurrentValue } from '@/device/settings/settingTypes';

/** A value as its row shows it: a text with decimals is filled up to as many as the range has, never rounded. */
export function numberText(value: CurrentValue, decimals: number): string {
  const text = String(value ?? '');
  const isFilled = decimals > 0 && typeof value === 'string' && /[.,]/.test(text) && parseNumber(text) !== undefined;
  return decimalFormatter(isFilled ? numWay(parseNumber(text), decimals) : text);
}
