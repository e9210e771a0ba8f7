import { decimalFormatter, numWay } from '@/core/format/formatHelpers';
import { parseNumber } from '@/core/format/parseNumber';
import type { CurrentValue } from '@/device/settings/settingTypes';

/** A value as its row shows it: a text with decimals is filled up to as many as the range has, never rounded. */
export function numberText(value: CurrentValue, decimals: number): string {
  const text = String(value ?? '');
  const isFilled = typeof value === 'string' && /[.,]/.test(text) && parseNumber(text) !== undefined;
  return decimalFormatter(isFilled ? numWay(parseNumber(text), decimals) : text);
}

/** Whether a page still holds what was typed: "50" and "50.0" are one value. */
export function isSameInput(typed: string, value: CurrentValue): boolean {
  const text = String(value ?? '');
  const number = parseNumber(typed);
  return typed === text || (number !== undefined && number === parseNumber(text));
}
