import type { TextKey } from '@/i18n/dictionary';
import { timeToMinutes } from './timeWords';

type Span = readonly [start: number, end: number];

const midnight = 24 * 60;

/** A period in minutes of the day; one that ends no later than it starts runs past midnight and falls in two. */
export function spansOf(startTime: string, endTime: string): Span[] {
  const [start, end] = [timeToMinutes(startTime), timeToMinutes(endTime)];
  if (Number.isNaN(start + end)) return [];
  if (end > start) return [[start, end]];
  return [
    [start, midnight],
    [0, end],
  ];
}

/** Spans that only touch do not overlap; what is no time overlaps nothing. */
const overlap = (some: Span[], others: Span[]): boolean =>
  some.some((a) => others.some((b) => a[0] < b[1] && a[1] > b[0]));

export interface Period {
  startTime: string;
  endTime: string;
}

const isEmpty = ({ startTime, endTime }: Period) => timeToMinutes(startTime) === timeToMinutes(endTime);

const repeated = { flag: true, tip: 'directConnection.chargeManager.startAndEndTimeCannotRepeated' } as const;
const overlapping = { flag: true, tip: 'directConnection.chargeManager.daySelectError' } as const;

/** The first fault in a list of periods, as the key of its message. */
export function isTimeOverlap(periods: readonly Period[] = []): false | { flag: boolean; tip?: TextKey } {
  if (periods.length < 2) return false;
  for (const [index, period] of periods.entries()) {
    if (isEmpty(period)) return repeated;
    const spans = spansOf(period.startTime, period.endTime);
    for (const later of periods.slice(index + 1)) {
      if (isEmpty(later)) return repeated;
      if (overlap(spans, spansOf(later.startTime, later.endTime))) return overlapping;
    }
  }
  return { flag: false };
}

/** Whether two periods cannot both hold: touching ends count. What is no time meets everything. */
export function periodsMeet(one: Period, other: Period): boolean {
  const [some, others] = [one, other].map((period): Span[] => {
    const start = timeToMinutes(period.startTime);
    return isEmpty(period) ? [[start, start]] : spansOf(period.startTime, period.endTime);
  });
  if (!some.length || !others.length) return true;
  return some.some((a) => others.some((b) => a[0] <= b[1] && a[1] >= b[0]));
}

export const isOverMidnight = ({ startTime, endTime }: Period) => timeToMinutes(endTime) < timeToMinutes(startTime);

/** Whether a new period overlaps one of the list; unset periods (00:00 to 00:00) are passed over. */
export function isTimeRangeOverlap<Start extends string = 'startTime', End extends string = 'endTime'>(
  items: readonly Readonly<Record<Start | End, string>>[],
  start: string,
  end: string,
  startKey = 'startTime' as Start,
  endKey = 'endTime' as End,
): boolean {
  const wanted = spansOf(start, end);
  return items.some((item) => {
    const [from, to] = [item[startKey], item[endKey]];
    const isUnset = timeToMinutes(from) === 0 && timeToMinutes(to) === 0;
    return !isUnset && overlap(wanted, spansOf(from, to));
  });
}
