import { parseNumber } from '@/core/format/parseNumber';
import type { CurrentValue } from './settingTypes';

/** Whether what is typed is the value already: "50" and "50.0" are one. */
export function isSameInput(typed: string, value: CurrentValue): boolean {
  const text = String(value ?? '');
  const number = parseNumber(typed);
  return typed === text || (number !== undefined && number === parseNumber(text));
}
