import { decimalFormatter } from './formatHelpers';
import { mayBeThousands } from './mayBeThousands';

const fullWidth = /[\uFF01-\uFF5E]/g;
const FULL_WIDTH_OFFSET = 0xfee0;

/** With the digits, signs and blanks that every keyboard has. */
const plain = (typed: string) =>
  typed
    .replace(fullWidth, (sign) => String.fromCharCode(sign.charCodeAt(0) - FULL_WIDTH_OFFSET))
    .replace('\u2212', '-')
    // The key for a point writes it on some Chinese keyboards.
    .replaceAll('。', '.')
    .replace(/\s/g, ' ')
    .trim();

/**
 * What was typed, with a point before the decimals and without blanks between thousands. "1,250" in English and "1.250" in
 * German mean a thousand, or come from a keyboard of another country: they become no number, so that nobody takes them for
 * 1.25. Where no thousand can be meant, they are.
 */
export function typedDecimal(typed: string, canBeThousands = true): string {
  const text = plain(typed).replace(/^[+-]?[1-9]\d{0,2}( \d{3})+(?!\d)/, (whole) => whole.replaceAll(' ', ''));
  const isUnclear = canBeThousands && mayBeThousands(text) && decimalFormatter(text) !== text;
  return isUnclear ? text.replace(/[.,]/, ' ') : text.replaceAll(',', '.');
}
