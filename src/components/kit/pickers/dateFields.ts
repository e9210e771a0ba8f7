export type DateUnit = 'year' | 'month' | 'day' | 'hour' | 'minute' | 'second';

/** One wheel of a date format. */
export interface DateField {
  unit: DateUnit;
  texts: readonly string[];
  /** The field's own text out of a date text. */
  read: (time: string) => string;
}

const YEARS_AROUND = 30;

const numbers = (from: number, to: number): string[] =>
  Array.from({ length: to - from + 1 }, (_, i) => String(from + i).padStart(2, '0'));

function years(): string[] {
  const present = new Date().getFullYear();
  return numbers(present - YEARS_AROUND, present + YEARS_AROUND);
}

// A text is read by places, not by separators: both 2024/05/10 and 2024-05-10 will do.
const dateRuns = [
  { run: 'YYYY', unit: 'year', texts: years, from: 0, to: 4 },
  { run: 'MM', unit: 'month', texts: () => numbers(1, 12), from: 5, to: 7 },
  { run: 'DD', unit: 'day', texts: () => numbers(1, 31), from: 8, to: undefined },
] as const;

const timeRuns = [
  { run: 'HH', unit: 'hour', texts: () => numbers(0, 23), from: 0, to: 2 },
  { run: 'mm', unit: 'minute', texts: () => numbers(0, 59), from: 3, to: 5 },
  { run: 'ss', unit: 'second', texts: () => numbers(0, 59), from: 6, to: 8 },
] as const;

const isDateFormat = (format: string): boolean => /[YMD]/.test(format);

/** The wheels of a format such as "YYYY-MM-DD HH:mm": a date, a time, or both with a blank between. */
export const dateFields = (format: string): DateField[] =>
  format
    .split(' ')
    .slice(0, 2)
    .flatMap((part, place) =>
      (isDateFormat(part) ? dateRuns : timeRuns)
        .filter(({ run }) => part.includes(run))
        .map(({ unit, texts, from, to }) => ({
          unit,
          texts: texts(),
          read: (time) => (time.split(' ')[place] ?? '').slice(from, to),
        })),
    );

/** How a date text must be written for a picker of this format to read it. */
export const readableFormat = (format: string): string => (isDateFormat(format) ? 'YYYY-MM-DD HH:mm:ss' : 'HH:mm:ss');
