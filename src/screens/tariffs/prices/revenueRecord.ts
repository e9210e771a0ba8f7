import type { HistoryChartData } from '@/api/types';
import { type ChartPeriod, type ChartRecord, toChartRecord } from '@/components/history/toChartRecord';

/** A period's revenues as a chart. Unlike other histories, each point has its whole date as its key. */
export function revenueRecord(
  reply: HistoryChartData,
  { dateType }: Pick<ChartPeriod, 'dateType'>,
  datePattern: string,
): ChartRecord {
  const hasManyBars = dateType === 'month' || dateType === 'year';
  // A day is one point here, named like those of a month.
  const period = { date: '', dateType: dateType === 'day' ? 'month' : dateType } as const;
  const record = toChartRecord(reply, reply.legend, period, datePattern);
  const [first] = record.chartData;
  return {
    ...record,
    chartData: record.chartData.map((series, place) =>
      hasManyBars && reply.legend[place] === 'profile' ? { ...series, type: 'line' } : series,
    ),
    xAxisData: hasManyBars ? reply.xaxisDesc : (first?.data.map(({ name }) => name) ?? []),
    axisInterval: dateType === 'month' ? 2 : 0,
    showEndAxis: false,
  };
}
