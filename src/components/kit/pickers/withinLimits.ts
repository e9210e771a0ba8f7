import { type DateField, type DateUnit, dateFields } from './dateFields';

export interface DateLimits {
  /** "YYYY-MM-DD", with or without a time. */
  minDate?: string;
  maxDate?: string;
}

interface Wheels {
  /** What each wheel offers. */
  columns: string[][];
  /** What each wheel shows in the middle. */
  picked: string[];
}

type DateParts = Partial<Record<DateUnit, string>>;

const allFields = dateFields('YYYY-MM-DD HH:mm:ss');

const partsOf = (date = ''): DateParts => Object.fromEntries(allFields.map(({ unit, read }) => [unit, read(date)]));

/** Length of the month, of the longest possible one while year or month are open. */
const lastDay = ({ year = '2000', month = '01' }: DateParts): string =>
  String(new Date(Date.UTC(Number(year), Number(month), 0)).getUTCDate());

/** Leaves out what the limits forbid and days that a month lacks, and moves the picked texts to what is left. */
export function withinLimits(
  fields: readonly DateField[],
  wanted: readonly string[],
  { minDate, maxDate }: DateLimits,
): Wheels {
  const [min, max] = [partsOf(minDate), partsOf(maxDate)];
  const chosen: DateParts = {};
  // A limit goes on to the next wheel only while every wheel before it stands at the limit.
  let isAtMin = fields[0]?.unit === 'year';
  let isAtMax = isAtMin;

  const columns = fields.map(({ unit, texts }, i) => {
    const lower = isAtMin ? min[unit] : '';
    const upper = isAtMax ? max[unit] : '';
    const existing = unit === 'day' ? texts.slice(0, Number(lastDay(chosen))) : texts;
    const allowed = existing.filter((text) => !(lower && text < lower) && !(upper && text > upper));
    const column = allowed.length ? allowed : [...existing];

    const text = existing.includes(wanted[i]) ? wanted[i] : existing[existing.length - 1];
    const shown = column.includes(text) ? text : column[0];
    chosen[unit] = shown;
    isAtMin &&= !!lower && shown <= lower;
    isAtMax &&= !!upper && shown >= upper;
    return column;
  });

  return { columns, picked: fields.map(({ unit }) => chosen[unit] ?? '') };
}
