import dayjs from 'dayjs';
import type { ChartPoint, ChartSeries } from '@/components/charts/ChartSeries';
import { seriesName } from '@/components/charts/seriesName';
import { i18nFormat } from '@/core/i18n/i18nCore';
import type { DeviceRecordV1, IdV1 } from '@/core/navigation/params/v1/records';
import { customTimeFormatV1 } from '../core/customTimeFormatV1';
import type { ChartView } from './ChartView';

/** Something that a chart shows; the values stand under its key. */
export interface MeasureV1 {
  key: string;
  name: string;
  unit?: string | null;
  color?: string;
  /** In a chart of bars; a line stands before them. */
  type?: 'bar' | 'line';
  /** Bars of one stack stand on each other. */
  stack?: string;
}

type Entry = Readonly<Record<string, IdV1 | null | undefined>>;
export type DayPoint = Entry & { time: number };
export type PeriodEntry = Entry & { place: number };
export type MeasuringDevice = Pick<DeviceRecordV1, 'deviceType' | 'installPosition'>;

export interface ChartData {
  series: ChartSeries[];
  labels: string[];
  /** How many labels are left out between two shown. */
  labelInterval: number;
}

const MINUTE = 60_000;

/** Between two places of a day's chart, in minutes. */
const steps = [5, 10, 15, 20, 30, 60];
const HOURS_BETWEEN_LABELS = 4;

/** What usually lies between two points: narrower places would stay empty in turn, and lines fall into dots. */
function stepOf(points: readonly DayPoint[]): number {
  const times = points.map(({ time }) => time).sort((one, other) => one - other);
  const gaps = times.slice(1).map((time, index) => time - times[index]);
  const usual = gaps.sort((one, other) => one - other)[(gaps.length - 1) >> 1] ?? 0;
  // Devices are never quite on time.
  return (steps.find((minutes) => minutes * MINUTE >= usual * 0.9) ?? steps[0]) * MINUTE;
}

const gridKeys = ['pMeter', 'PmeterTotal', 'TotalActivePower'];
const batteryKeys = ['battery', 'Battery_P'];

/** What positive and negative values mean. A meter on the generation side only counts what is made. */
function signsOf(key: string, { deviceType, installPosition }: MeasuringDevice = {}) {
  if (batteryKeys.includes(key)) return ['discharge', 'recharge'] as const;
  const isGenerationMeter = deviceType === 6 && installPosition === 1;
  return gridKeys.includes(key) && !isGenerationMeter ? (['sale', 'buyElectricity'] as const) : undefined;
}

const numberOf = (value: Entry[string]) => (value === null || value === undefined || value === '' ? null : +value);

function seriesOf(measure: MeasureV1, type: ChartSeries['type'], data: ChartPoint[], device?: MeasuringDevice) {
  const { key, name, unit, color, stack } = measure;
  return {
    name: seriesName(String(name ?? key), unit ?? '', signsOf(key, device)),
    unit: unit ?? '',
    type,
    color,
    stack,
    data,
  };
}

/** Lines over a whole day, with a place for each point that there may be. */
export function dayData(
  date: string,
  measures: readonly MeasureV1[],
  points: readonly DayPoint[],
  device?: MeasuringDevice,
): ChartData {
  const start = dayjs(date);
  const step = stepOf(points);
  // Not always 24 hours, nor does every day begin at 00:00.
  const count = start.add(1, 'day').startOf('day').diff(start) / step;
  const known = new Map(points.map((point) => [Math.round((point.time - start.valueOf()) / step), point]));
  const times = Array.from({ length: count }, (_, place) => known.get(place)?.time ?? start.valueOf() + place * step);
  const names = times.map((time) => customTimeFormatV1(time, 'minutes'));

  return {
    series: measures.map((measure) => {
      const data = names.map((name, place) => ({ name, value: numberOf(known.get(place)?.[measure.key]) }));
      return seriesOf(measure, 'line', data, device);
    }),
    labels: times.map((_, place) => dayjs(start.valueOf() + place * step).format('HH:mm')),
    labelInterval: (HOURS_BETWEEN_LABELS * 60 * MINUTE) / step - 1,
  };
}

const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'] as const;
const kinds = ['minutes', 'day', 'month', 'year'] as const;

/** The numbers of all days of a month or all months of a year; of years only those that are told. */
function placesOf({ date, tab }: ChartView, entries: readonly PeriodEntry[]): number[] {
  if (tab === 3) return entries.map(({ place }) => place);
  return Array.from({ length: tab === 2 ? 12 : dayjs(`${date}-01`).daysInMonth() }, (_, index) => index + 1);
}

/** Bars for the days of a month, the months of a year, or years; each entry stands at its place. */
export function periodData(
  view: ChartView,
  measures: readonly MeasureV1[],
  entries: readonly PeriodEntry[],
): ChartData {
  const { date, tab } = view;
  const places = placesOf(view, entries);
  const shown = places.map((place) => entries.find((entry) => Number(entry.place) === Number(place)));
  const names = places.map((place) =>
    customTimeFormatV1(tab === 3 ? String(place) : `${date}-${String(place).padStart(2, '0')}`, kinds[tab]),
  );

  return {
    series: measures.map((measure) => {
      const data = names.map((name, place) => ({ name, value: numberOf(shown[place]?.[measure.key]) }));
      return seriesOf(measure, measure.type ?? 'bar', data);
    }),
    labels: places.map((place) => (tab === 2 ? i18nFormat(months[place - 1]) : String(place))),
    labelInterval: tab === 1 ? 1 : 0,
  };
}
