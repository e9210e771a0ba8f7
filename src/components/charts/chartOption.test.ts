import type { ChartSeries } from './ChartSeries';
import { type ChartSettings, chartOption } from './chartOption';

const series = (unit: string, values: ChartSeries['data'][number]['value'][] = [1], color?: string): ChartSeries => ({
  name: `Name,${unit},,`,
  unit,
  color,
  type: 'line',
  data: values.map((value) => ({ value, name: '' })),
});

const axes = (...names: string[]) => names.map((name) => ({ name, isShown: true }));

const build = (settings: Partial<ChartSettings>) =>
  chartOption({
    series: [],
    labels: ['00:00'],
    axes: axes('kW'),
    grid: { top: 0, right: 0, bottom: 0, left: 0 },
    ...settings,
  });

it.each([
  ['the second unit to the right', axes('kW', '%'), ['kW', '%', 'kW'], [0, 1, 0]],
  ['an unknown unit to the left', axes('kW', '%'), ['kW', '%', 'V'], [0, 1, 0]],
  ['three units to three axes', axes('kW', '%', 'V'), ['kW', '%', 'V'], [0, 1, 2]],
  ['everything to the left without a second name', axes('', ''), ['', ''], [0, 0]],
  ['everything to the left without a second axis', [...axes('kW'), { name: '%', isShown: false }], ['kW', '%'], [0, 0]],
])('takes %s', (_, axes, units, places) => {
  const option = build({ axes, series: units.map((unit) => series(unit)) });
  expect(option.series.map(({ yAxisIndex }) => yAxisIndex)).toEqual(places);
});

it('shows a second axis for more than one series only', () => {
  const shown = (count: number) =>
    build({ axes: axes('kW', '%'), series: Array(count).fill(series('%')) }).yAxis.map(({ show }) => show);
  expect([shown(1), shown(2)]).toEqual([
    [true, false],
    [true, true],
  ]);
});

it('fixes the range of percentages and of an empty chart', () => {
  const ranges = (settings: Partial<ChartSettings>) => build(settings).yAxis.map(({ min, max }) => [min, max]);
  expect(ranges({ axes: axes('kW', '%') })).toEqual([
    [0, 100],
    [0, 100],
  ]);
  expect(ranges({ axes: axes('kW', 'V'), series: [series('kW')] })).toEqual([
    [null, null],
    [null, null],
  ]);
});

it('aligns the ticks of two axes only when both carry a series', () => {
  const aligned = (...units: string[]) =>
    build({ axes: axes('kW', '%'), series: units.map((unit) => series(unit)) }).yAxis[0].alignTicks;
  expect([aligned('kW', 'kW'), aligned('%'), aligned('kW', '%')]).toEqual([false, false, true]);
});

it('marks a reading between two gaps, which a line alone would not show', () => {
  const marked = (...values: (number | string | null)[]) =>
    build({ series: [series('kW', values)] }).series[0].markPoint?.data;
  expect(marked(1, null, 0, '--', 3, 4, null, 5)).toEqual([{ coord: [0, 1] }, { coord: [2, 0] }, { coord: [7, 5] }]);
  expect(marked(1, 2, null)).toBeUndefined();
});

it('keeps gaps and writes values for the tooltip', () => {
  const [{ data }] = build({ series: [series('kW', [1.5, 0, null, '--'])] }).series;
  expect(data.map(({ value, convertValue }) => [value, convertValue])).toEqual([
    [1.5, '1.5'],
    [0, '0'],
    [null, ''],
    ['--', '--'],
  ]);
});

it('colours series by their own colour, then by the palette as far as it reaches', () => {
  const option = build({ series: [series('kW', [1], '#123456'), series('kW'), series('kW')], palette: ['#a', '#b'] });
  expect(option.series.map(({ color }) => color)).toEqual(['#123456', '#b', undefined]);
});
