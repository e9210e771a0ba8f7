import { build } from '@/core/config/build';
import { afterNumber } from './afterNumber';

export { isJSONString } from './isJSONString';

const pointLanguages = ['en', 'zh'];

let language: string = build.DEFAULT_LANGUAGE;
/** By their least number of decimals; made when first needed, since making one takes a phone a while. */
let formatters: Intl.NumberFormat[] = [];

/** Switches all number formats to a language. */
export function createOneIntlNumber(newLanguage: string): void {
  language = newLanguage;
  formatters = [];
}

const writesPoint = () => pointLanguages.includes(language);

function format(value: number, leastDecimals: number): string {
  const decimals = leastDecimals > 5 ? 0 : leastDecimals;
  formatters[decimals] ??= new Intl.NumberFormat(language, {
    useGrouping: false,
    minimumFractionDigits: decimals,
    maximumFractionDigits: Math.max(decimals, 3),
  });
  return formatters[decimals].format(value);
}

const grouped = /^[1-9]\d{0,2}(,\d{3})+(\.\d+)?$/;

/** The cloud writes some figures as "1,066.62"; "[5,100]" are two. */
const withoutGroups = (text: string) =>
  text.replace(/\[[^\])]*|\d+([.,]\d+)*/g, (run) => (grouped.test(run) ? run.replaceAll(',', '') : run));

const formatDigits = (text: string) => format(Number(text), text.split('.')[1]?.length ?? 0);

interface NumberToFormat {
  value: unknown;
  /** The least number of decimals shown, for numbers. */
  decimal?: number;
  defaultString?: string;
}

/** A value as the user's language writes it; a text keeps its words and has its numbers written anew. */
export function numberFormatter({ value, decimal, defaultString = '--' }: NumberToFormat): string {
  if (value === null || value === undefined || value === '') return defaultString;
  if (typeof value === 'number') {
    if (!Number.isFinite(value)) return defaultString;
    return decimal ? format(value, decimal) : formatDigits(String(value));
  }
  if (typeof value !== 'string') return value as string;
  if (/^([01]?\d|2[0-3]):[0-5]\d$/.test(value)) return value;
  return withoutGroups(value).replace(/-?\d+(\.\d+)?/g, formatDigits);
}

const NUMBER = /^-?(0|[1-9]\d*)(\.\d+)?$/;

/** A number as it is shown already, with its unit. */
export const inUnit = (text: string, unit: string): string =>
  text === '--' ? text : text + afterNumber(unit, language);

/** What was measured, with its unit. A text that only holds digits, such as an address or a version, stays as it is. */
export function quantityText(value: unknown, unit?: string | null): string {
  const isWords = typeof value === 'string' && value !== '' && !NUMBER.test(withoutGroups(value));
  const text = isWords ? value : numberFormatter({ value });
  return unit ? inUnit(text, unit) : text;
}

/** A text with the decimal separator of the user's language. */
export function decimalFormatter(value: unknown): string {
  const text = String(value ?? '');
  return writesPoint() ? text.replaceAll(',', '.') : text.replaceAll('.', ',');
}

/** A range such as "[0.0, 650.0]" as the user's language writes it. */
export function msgDescFormatter(text: string | null | undefined): string {
  if (!text) return '';
  return writesPoint() ? text : text.replaceAll(',', ';').replaceAll('.', ',');
}

/** Whether the first of two dotted versions is the newer one. */
export function needUpdateVersion(latest: string, current: string): boolean {
  const [a, b] = [latest, current].map((version) =>
    String(version)
      .split('.')
      .map((part) => Number(part) || 0),
  );
  for (let i = 0; i < Math.max(a.length, b.length); i++) {
    const difference = (a[i] ?? 0) - (b[i] ?? 0);
    if (difference) return difference > 0;
  }
  return false;
}

/** The decimals that a range text such as "[0.01,100]" allows. */
export function countDecimalPlaces(range: unknown): number {
  if (typeof range === 'function') return range();
  if (typeof range !== 'string') return 0;
  return range.split(',')[0].match(/\.(\d+)$/)?.[1].length ?? 0;
}

/** A number as text with at least so many decimals, never rounded; false for what is no number. */
export function numWay(value: unknown, decimals: number): string | false {
  const number = Number.parseFloat(String(value));
  if (Number.isNaN(number)) return false;
  const [whole, fraction = ''] = String(number).split('.');
  return `${whole}.${fraction.padEnd(decimals, '0')}`;
}

export const is2Generation = (sn = ''): boolean => ['20', '40', '41'].includes(sn.slice(11, 13));

interface TextOption {
  value: unknown;
  text: string;
}

// biome-ignore lint/suspicious/noExplicitAny: options carry values of any kind
export const getValue = (options: TextOption[] | undefined, text: string): any =>
  options?.find((option) => text && option.text === text)?.value ?? '--';

export const getText = (options: TextOption[] | undefined, value: unknown): string =>
  options?.find((option) => option.value === value)?.text ?? '--';
