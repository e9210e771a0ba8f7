import type { HistoryChartData } from '@/api/types';
import type { DateKind } from '@/components/filters/dateSteps';
import { revenueRecord } from './revenueRecord';

const reply = (xaxis: string, xaxisDesc: string): HistoryChartData => ({
  legend: ['profile', 'saveCosts'],
  legendDesc: ['Revenue', 'Savings'],
  unit: ['€', '€'],
  data: [[{ value: 2 }], [{ value: null }]],
  xaxis: [xaxis],
  xaxisDesc: [xaxisDesc],
});

test.each<[DateKind, string, string, unknown[]]>([
  ['day', '2025-06-10', '10', ['10.06.2025', '10.06.2025', 0, 'bar']],
  ['month', '20250601', '1', ['1', '01.06.2025', 2, 'line']],
  ['year', '202506', '6', ['6', '06.2025', 0, 'line']],
  ['toDate', '2025', '2025', ['2025', '2025', 0, 'bar']],
])('the revenues of a %s', (dateType, key, description, expected) => {
  const { xAxisData, chartData, axisInterval } = revenueRecord(reply(key, description), { dateType }, 'DD.MM.YYYY');
  const [revenue, savings] = chartData;
  expect([xAxisData[0], revenue.data[0].name, axisInterval, revenue.type]).toEqual(expected);
  expect([savings.type, savings.data[0].value]).toEqual(['bar', '--']);
});
