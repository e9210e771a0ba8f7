import { dateText, dayOf, minutesPerDay, type Period, periodOf, timeText } from '../plant/calendar';
import type { Energies, Moment } from '../plant/EnergyModel';
import type { TimePlan } from '../plant/facts';
import { timeZoneName } from '../plant/regions';
import { stepMinutes, stepsPerDay } from '../plant/SiteCourse';
import type { Station } from '../plant/Station';
import { type Caption, caption } from './captions';
import { markedPeriods } from './timePlan';

export interface Series<Source> {
  key: string;
  text: Caption;
  /** Tells apart what has the same text, such as the phases. */
  number?: number;
  unit: string;
  value: (source: Source) => number | null;
}

interface Wanted {
  /** "2025-06-10", "2025-06" or "2025"; anything else is the whole lifetime. */
  date: string;
  dateType?: string;
  language: unknown;
  plan?: TimePlan;
  /** Whether the cloud heard of it at that local minute. */
  isHeard?: (minute: number) => boolean;
}

export const nameOf = ({ text, number }: Pick<Series<never>, 'text' | 'number'>, language: unknown) =>
  [caption(text, language), number].filter(Boolean).join(' ');

/** A day's course in steps of five minutes; nothing for what has not come yet. */
export function dayChart(station: Station, series: Series<Moment>[], wanted: Wanted) {
  const { date, language, plan, isHeard = () => true } = wanted;
  const day = periodOf(date)?.from ?? station.today;
  const course = station.course(day);
  const minutes = Array.from({ length: stepsPerDay }, (_, step) => day * minutesPerDay + step * stepMinutes);
  const times = minutes.map((minute) => timeText(minute).slice(11));
  return {
    ...chart(
      series,
      minutes.map((minute, step) => (isHeard(minute) ? (course[step] ?? null) : null)),
      language,
    ),
    xaxis: times,
    xaxisDesc: times.map((time) => time.slice(0, 5)),
    utcArr: times.map(() => timeZoneName(station.facts.form.timeZoneId)),
    toUModeArrayList: markedPeriods(plan, day),
  };
}

/** The energies of a month's days, a year's months or all years. */
export function energyChart(station: Station, series: Series<Energies>[], { date, dateType, language }: Wanted) {
  const lastSeen = station.seenUntil === null ? Number.NEGATIVE_INFINITY : dayOf(station.seenUntil);
  const isKnown = ({ from, to }: Period) => from <= lastSeen && to >= station.energy.firstDay;
  const parts = partsOf(periodOf(date) ?? station.lifetime, dateType);
  const names = parts.map(({ name }) => name);
  return {
    ...chart(
      series,
      parts.map((part) => (isKnown(part) ? station.energies(part) : null)),
      language,
    ),
    xaxis: names,
    xaxisDesc: names.map((name) => String(Number(name))),
    utcArr: [],
    toUModeArrayList: [],
  };
}

/** The days, months or years of a period, named "05" or "2025". */
export function partsOf({ from, to }: Period, dateType = ''): (Period & { name: string })[] {
  const length = { MONTH: 'YYYY-MM-DD', YEAR: 'YYYY-MM' }[dateType]?.length ?? 'YYYY'.length;
  const parts = new Set<string>();
  for (let day = from; day <= to; day++) parts.add(dateText(day).slice(0, length));
  return Array.from(parts, (part) => ({ ...periodOf(part)!, name: part.split('-').at(-1)! }));
}

function chart<Source>(series: Series<Source>[], points: (Source | null)[], language: unknown) {
  return {
    legend: series.map(({ key }) => key),
    legendDesc: series.map((each) => nameOf(each, language)),
    unit: series.map(({ unit }) => unit),
    data: series.map(({ value }) => points.map((point) => ({ value: point && value(point) }))),
  };
}
