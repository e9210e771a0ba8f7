export type DateKind = 'day' | 'month' | 'year' | 'toDate' | 'ALL_YEAR';

/** A date is as long as its kind demands: "2024-05-20", "2024-05", "2024", or empty for the whole lifetime. */
const lengths = { day: 10, month: 7, year: 4, toDate: 0, ALL_YEAR: 0 } satisfies Record<DateKind, number>;

/** How many years before the present one can be reached. */
const YEARS_BACK = 31;

/** The date in the form of another kind; what it does not tell is the first month or day. */
export const dateOfKind = (date: string, kind: DateKind): string =>
  `${date.replaceAll('.', '-')}-01-01`.slice(0, lengths[kind]);

/** The day, month or year before (-1) or after (1). */
export function stepDate(date: string, kind: DateKind, step: 1 | -1): string {
  const [year, month, day] = dateOfKind(date, 'day').split('-').map(Number);
  if (kind === 'year' && step < 0 && year <= new Date().getFullYear() - YEARS_BACK) return date;
  const by = (stepped: DateKind) => (kind === stepped ? step : 0);
  // In UTC every day has 24 hours.
  const next = new Date(Date.UTC(year + by('year'), month - 1 + by('month'), day + by('day')));
  return dateOfKind(next.toISOString().slice(0, lengths.day), kind);
}

/** Whether a step from this date would pass the limit, a day. Without a limit none does. */
export function isAtLimit(date: string, kind: DateKind, step: 1 | -1, limit: string | undefined): boolean {
  if (kind === 'toDate') return true;
  if (!limit || !lengths[kind]) return false;
  const last = dateOfKind(limit, kind);
  return step < 0 ? date <= last : date >= last;
}
