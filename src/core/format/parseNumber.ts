const typedNumber = /^[+-]?(\d+([.,]\d*)?|[.,]\d+)$/;

/** A number as people type it, with a comma or a point before the decimals; undefined for what is no number. */
export function parseNumber(text: string): number | undefined {
  const typed = text.trim();
  return typedNumber.test(typed) ? Number(typed.replace(',', '.')) : undefined;
}
