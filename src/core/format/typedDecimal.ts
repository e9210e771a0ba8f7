import { decimalFormatter } from './formatHelpers';
import { mayBeThousands } from './mayBeThousands';

/**
 * What was typed, with a point before the decimals and without blanks between thousands. "1,250" in English and "1.250" in
 * German mean a thousand, or come from a keyboard of another country: they stay no number, so that nobody takes them for 1.25.
 */
export function typedDecimal(typed: string): string {
  // Full-width digits and signs become plain ones, narrow blanks usual ones.
  const text = typed.normalize('NFKC').replace('−', '-').trim();
  const whole = text.replace(
    /^([+-]?\d{1,3})((?: \d{3})+)(?!\d)/,
    (_, first, rest) => first + rest.replaceAll(' ', ''),
  );
  const isGrouped = mayBeThousands(whole) && decimalFormatter(whole) !== whole;
  return isGrouped ? whole.replace(/[.,]/, ' ') : whole.replaceAll(',', '.');
}
