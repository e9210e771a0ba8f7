import { dateText, dayOf, minutesPerDay, type Period, periodOf, timeText } from '../plant/calendar';
import type { Energies, Moment } from '../plant/EnergyModel';
import { timeZoneName } from '../plant/regions';
import { stepMinutes, stepsPerDay } from '../plant/SiteCourse';
import type { Station } from '../plant/Station';
import { type Caption, caption } from './captions';
import { markedPeriods } from './timePlan';

type Series<Source> = [name: Caption, unit: string, value: (source: Source) => number | null];

const dayLines: Series<Moment>[] = [
  ['PV_POWER', 'kW', ({ pv }) => pv / 1000],
  ['METER_POWER', 'kW', ({ grid }) => grid / 1000],
  ['BATTERY_POWER', 'kW', ({ battery }) => battery / 1000],
  ['LOAD_POWER', 'kW', ({ use }) => use / 1000],
  ['SOC', '%', ({ soc }) => soc],
];
const energyBars: Series<Energies>[] = [
  ['PV_GENERATOR_ELECTRICITY', 'kWh', ({ production }) => production / 1000],
  ['BATTERY_CHARGE_ELECTRICITY', 'kWh', ({ charged }) => charged / 1000],
  ['BATTERY_DISCHARGE_ELECTRICITY', 'kWh', ({ discharged }) => discharged / 1000],
  ['BUY_ELECTRICITY', 'kWh', ({ imported }) => imported / 1000],
  ['SELL_ELECTRICITY', 'kWh', ({ exported }) => exported / 1000],
  ['USE_ELECTRICITY', 'kWh', ({ use }) => use / 1000],
];

/** A day's powers, or the energies of a month's days, a year's months or all years. */
export function stationChart(station: Station, date: string, dateType: string, language: unknown) {
  return dateType === 'DAY' ? dayChart(station, date, language) : energyChart(station, date, dateType, language);
}

function dayChart(station: Station, date: string, language: unknown) {
  const day = periodOf(date)?.from ?? station.today;
  const course = station.course(day);
  const steps = Array.from({ length: stepsPerDay }, (_, step) => step);
  const times = steps.map((step) => timeText(day * minutesPerDay + step * stepMinutes).slice(11));
  const [storage] = station.inverters.filter(({ kind }) => kind === 'STORAGE_INVERTER');
  return {
    ...chart(
      seriesFor(station, dayLines),
      steps.map((step) => course[step] ?? null),
      language,
    ),
    xaxis: times,
    xaxisDesc: times.map((time) => time.slice(0, 5)),
    utcArr: times.map(() => timeZoneName(station.facts.form.timeZoneId)),
    toUModeArrayList: markedPeriods(storage?.plan, day),
  };
}

function energyChart(station: Station, date: string, dateType: string, language: unknown) {
  const lastSeen = station.seenUntil === null ? Number.NEGATIVE_INFINITY : dayOf(station.seenUntil);
  const isKnown = ({ from, to }: Period) => from <= lastSeen && to >= station.energy.firstDay;
  const parts = partsOf(periodOf(date) ?? station.lifetime, dateType);
  const names = parts.map(({ name }) => name);
  return {
    ...chart(
      seriesFor(station, energyBars),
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
function partsOf({ from, to }: Period, dateType: string): (Period & { name: string })[] {
  const length = { MONTH: 'YYYY-MM-DD', YEAR: 'YYYY-MM' }[dateType]?.length ?? 'YYYY'.length;
  const parts = new Set<string>();
  for (let day = from; day <= to; day++) parts.add(dateText(day).slice(0, length));
  return Array.from(parts, (part) => ({ ...periodOf(part)!, name: part.split('-').at(-1)! }));
}

const seriesFor = <Source>(station: Station, all: Series<Source>[]) =>
  station.facts.form.batteryCapacity ? all : all.filter(([name]) => !name.startsWith('BATTERY') && name !== 'SOC');

function chart<Source>(series: Series<Source>[], points: (Source | null)[], language: unknown) {
  return {
    legend: series.map(([name]) => name),
    legendDesc: series.map(([name]) => caption(name, language)),
    unit: series.map(([, unit]) => unit),
    data: series.map(([, , value]) => points.map((point) => ({ value: point && value(point) }))),
  };
}
