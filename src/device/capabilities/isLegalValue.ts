import { charsAt } from '../identity/charsAt';

const small = { low: 1.4, high: 7, message: '[1.4, 7.0]' };
const medium = { low: 4.2, high: 11, message: '[4.2, 11.0]' };
const large = { low: 4.2, high: 22, message: '[4.2, 22.0]' };

/** The charging power that a charger allows, by its power code. */
const ranges: Record<string, typeof small> = {
  '3': small,
  '6': small,
  '4': medium,
  '7': medium,
  '5': large,
  '8': large,
};

/** Whether an EV charger can charge with this power in kW; anything but a finite number only asks for the range. */
export function isLegalValue(chargerSn = '', kw: number = Number.NaN): { valid: boolean; message: string } {
  const range = ranges[charsAt(chargerSn, 15)];
  if (!range) return { valid: true, message: '' };
  return { valid: !Number.isFinite(kw) || (kw >= range.low && kw <= range.high), message: range.message };
}
