import type { HistoryChartData } from '@/api/types';
import type { ToUMarkArea } from '@/components/charts/areasOnAxis';
import type { ChartSeries } from '@/components/charts/ChartSeries';
import { seriesName } from '@/components/charts/seriesName';
import { useLegendColor as legendColor } from '@/components/charts/useLegendColor';
import type { DateKind } from '@/components/filters/dateSteps';
import type { TextKey } from '@/i18n/dictionary';
import { buildToUAreas } from './buildToUAreas';
import { formatTime } from './timeHelpers';

/** A period of a history: "2025-06-10", "2025-06", "2025" or, for the whole lifetime, an empty date. */
export interface ChartPeriod {
  date: string;
  dateType: DateKind;
}

/** What the chart cards draw. */
export interface ChartRecord {
  chartData: ChartSeries[];
  xAxisData: string[];
  axisInterval: number;
  startAxisName: string;
  endAxisName: string;
  showEndAxis: boolean;
  toUMarkAreaData: ToUMarkArea[];
}

const gridSigns = ['overView.exportTooltip', 'overView.importTooltip'] as const;
const batterySigns = ['directConnection.params.discharge', 'directConnection.params.charge'] as const;

/** What positive and negative values of a series mean. */
const signs: Record<string, readonly [positive: TextKey, negative: TextKey] | undefined> = {
  METER_POWER: gridSigns,
  PmeterTotal: gridSigns,
  BATTERY_POWER: batterySigns,
  Battery_P: batterySigns,
};

const labelIntervals: Partial<Record<DateKind, number>> = { day: 47, month: 1 };

/**
 * The series that a chart shows, in the reply's order: those that the user chose, if the period has any of them. Else a
 * day shows all of its powers, other periods the given energies.
 */
export function shownSeries(
  legend: readonly string[],
  chosen: readonly string[],
  { dateType }: Pick<ChartPeriod, 'dateType'>,
  energies: readonly string[],
): string[] {
  const among = (keys: readonly string[]) => legend.filter((key) => keys.includes(key));
  const choices = [among(chosen), dateType === 'day' ? [] : among(energies)];
  return choices.find(({ length }) => length > 0) ?? [...legend];
}

/**
 * A history as the server sends it, turned into what the charts draw. `datePattern` is the user's own. Parameters that
 * the user has put together take colours by their place, so that no two are alike, and tell no meaning of their sign.
 */
export function toChartRecord(
  reply: HistoryChartData,
  shown: readonly string[],
  { date, dateType }: ChartPeriod,
  datePattern: string,
  isOwnMix = false,
): ChartRecord {
  const isDay = dateType === 'day';
  const { areas, marks } = buildToUAreas(isDay ? reply.toUModeArrayList : []);
  const points = reply.xaxis.map((key, place) => {
    const time = formatTime(date, key, dateType, datePattern);
    const zone = reply.utcArr?.[place];
    const mark = marks.get(key.slice(0, 5));
    return { name: zone ? `${time} ${zone}` : time, toUColor: mark?.color, toUText: mark?.text };
  });

  const chartData = shown.map((key): ChartSeries => {
    const place = reply.legend.indexOf(key);
    const unit = reply.unit[place];
    return {
      name: seriesName(reply.legendDesc[place], unit, isOwnMix ? undefined : signs[key]),
      color: isOwnMix ? null : legendColor(key),
      type: isDay ? 'line' : 'bar',
      unit,
      data: reply.data[place].map(({ value }, point) => ({ ...points[point], value: value ?? '--' })),
    };
  });

  const [first = '', second] = new Set(chartData.map(({ unit }) => unit));
  return {
    chartData,
    xAxisData: isDay ? reply.xaxis.map((key) => key.slice(0, 5)) : reply.xaxisDesc,
    axisInterval: labelIntervals[dateType] ?? 0,
    startAxisName: first,
    endAxisName: second ?? first,
    showEndAxis: second !== undefined,
    toUMarkAreaData: areas,
  };
}
