import type { Figure } from '@/api/types';

const prefixes = ['', 'k ', 'M ', 'G ', 'T ', 'P '];

/** The digits of a number that the server wrote with a comma before every three of them. */
const groupsOf = (value: Figure | undefined) => String(value ?? '').split(',');

/** What belongs before the unit of a number that is shown by `setValueConversion`. */
export const setUnitConversion = (value: Figure | undefined): string => prefixes[groupsOf(value).length - 1] ?? '';

/** A number such as "2,500,000" in the unit of its first digits, here "2.50" millions. */
export function setValueConversion(value: Figure | undefined): string {
  const [first, second] = groupsOf(value);
  const number = second === undefined ? Number(first) : Number(first + second) / 1000;
  return first === '' || Number.isNaN(number) ? '--' : number.toFixed(2);
}
