/*
 * Follows a cloud reply on its way to a drawable chart: which series are picked, how a day becomes
 * curves and a month bars, and which damaged replies are refused. One day's reply serves nearly
 * all of it. The month and grid cases and the damaged replies are copies of it, so the original
 * has to stay unmodified.
 */
import { CloudError } from '@/api/CloudError';
import type { HistoryChartData } from '@/api/types';
import { wholeHistory } from '@/api/wholeHistory';
import type { DateKind } from '@/components/filters/dateSteps';
import { shownSeries, toChartRecord } from './toChartRecord';

/**
 * These go into every case, a day included, where they have no effect.
 */
const energies = ['PV_GENERATOR_ELECTRICITY', 'USE_ELECTRICITY'];
const month = ['PV_GENERATOR_ELECTRICITY', 'BUY_ELECTRICITY', 'USE_ELECTRICITY'];

it.each<[string, string[], string[], DateKind, string[]]>([
  ['a day shows all', ['PV_POWER', 'SOC'], [], 'day', ['PV_POWER', 'SOC']],
  ['a month shows production and use', month, [], 'month', energies],
  ['a choice keeps the order of the reply', month, ['USE_ELECTRICITY', 'BUY_ELECTRICITY'], 'year', month.slice(1)],
  ['a choice that the period lacks does not count', month, ['PV_POWER'], 'month', energies],
  ['a month without either shows all', ['BUY_ELECTRICITY'], [], 'toDate', ['BUY_ELECTRICITY']],
])('%s', (_, legend, chosen, dateType, shown) => {
  expect(shownSeries(legend, chosen, { dateType }, energies)).toEqual(shown);
});

/**
 * The values cover a number, a null, a missing value and a zero. In the plan, the entry without a
 * mode code runs over midnight, and the other two overlap from 11:30 to 12:00.
 */
const day: HistoryChartData = {
  legend: ['PV_POWER', 'BATTERY_POWER', 'SOC', 'VOLTAGE'],
  legendDesc: ['PV, roof', 'Battery power', 'SOC', 'Voltage'],
  unit: ['kW', 'kW', '%', 'V'],
  data: [[{ value: 1.5 }, { value: null }, {}], [{ value: -2 }, { value: 0 }, { value: 1 }], [], []],
  xaxis: ['01:00:00', '11:55:00', '23:30:00'],
  xaxisDesc: ['01:00', '11:55', '23:30'],
  utcArr: ['UTC+02:00', 'UTC+02:00', 'UTC+02:00'],
  toUModeArrayList: [
    { modeCode: 'PH_CHARGE', timeArray: ['11:00:00-12:00:00'] },
    { timeArray: ['22:00:00-02:00:00'] },
    { modeCode: 'OVERLOAD', timeArray: ['11:30:00-13:00:00'] },
  ],
};

it('turns a day into curves over its time-of-use plan', () => {
  const record = toChartRecord(day, day.legend, { date: '2025-06-10', dateType: 'day' }, 'DD.MM.YYYY');
  const [pv, battery] = record.chartData;
  // The comma of "PV, roof" is dropped because commas part the label, the unit and the two
  // meanings of the sign. Without such meanings the last two parts stay empty.
  expect(pv).toMatchObject({ name: 'PV roof,kW,,', type: 'line', color: '#17C2E1' });
  expect(battery.name).toBe('Battery power,kW, Discharging, Charge');
  const grid = { ...day, legend: ['METER_POWER'], legendDesc: ['Grid'] };
  const [meter] = toChartRecord(grid, grid.legend, { date: '2025-06-10', dateType: 'day' }, 'DD.MM.YYYY').chartData;
  expect(meter.name).toBe('Grid,kW, Export, Import');
  // A null and a missing value both become "--", while the battery's 0 stays a number.
  expect(pv.data.map(({ value }) => value)).toEqual([1.5, '--', '--']);
  expect(battery.data.map(({ value }) => value)).toEqual([-2, 0, 1]);
  expect(pv.data[1].name).toBe('11:55 10.06.2025 UTC+02:00');
  // The night entry covers 01:00 and 23:30 and, lacking a code, reads as general mode. At 11:55
  // two entries overlap and the earlier one names the point.
  expect(pv.data.map(({ toUText }) => toUText)).toEqual(['General mode', 'Charge from PV', 'General mode']);
  // The first two distinct units, kW and %, get the axes; V gets none.
  expect(record).toMatchObject({ startAxisName: 'kW', endAxisName: '%', showEndAxis: true, axisInterval: 47 });
  expect(record.toUMarkAreaData.map(([start, end]) => `${start.xAxis}-${end.xAxis}`)).toEqual([
    '11:00-12:00',
    '22:00-02:00',
    '11:30-13:00',
  ]);
});

it('turns a month into bars with one axis for one unit', () => {
  const reply = { ...day, utcArr: [], xaxis: ['01', '02', '03'], xaxisDesc: ['1', '2', '3'] };
  const record = toChartRecord(reply, ['PV_POWER'], { date: '2025-06', dateType: 'month' }, 'DD.MM.YYYY');
  // The label "02" is joined to "202506" and read as 20250602. With no zones in the reply, the
  // name ends at the date.
  expect(record.chartData[0].data[1].name).toBe('02.06.2025');
  expect(record).toMatchObject({ xAxisData: ['1', '2', '3'], endAxisName: 'kW', showEndAxis: false, axisInterval: 1 });
  expect(record.toUMarkAreaData).toEqual([]);
});

/** Copies of a reply, each with one of its values gone or one of its lists cut short. */
function* damaged(value: unknown, path: (string | number)[] = []): Generator<[string, unknown]> {
  // The reply itself has an empty path and is not replaced by null here; the last line of the test
  // below covers that.
  if (path.length) yield [`no ${path.join('.')}`, null];
  if (typeof value === 'string') yield [`${path.join('.')} as a number`, 7];
  if (Array.isArray(value)) yield [`${path.join('.')} cut short`, value.slice(0, -1)];
  if (typeof value !== 'object' || value === null) return;
  for (const [key, inner] of Object.entries(value)) {
    for (const [name, broken] of damaged(inner, [...path, key])) {
      // Each level puts the broken part into a fresh copy of itself, so a damaged reply differs in
      // one place and the next one starts from intact values.
      yield [name, Array.isArray(value) ? value.with(Number(key), broken) : { ...value, [key]: broken }];
    }
  }
}

it('draws whatever passes for a history; without values or times it is none', () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const refused: string[] = [];
  for (const [name, reply] of damaged(day)) {
    try {
      const history = wholeHistory(reply as HistoryChartData);
      toChartRecord(history, history.legend, { date: '2025-06-10', dateType: 'day' }, 'DD.MM.YYYY');
      toChartRecord(history, history.legend, { date: '2025-06', dateType: 'month' }, 'DD.MM.YYYY');
    } catch (failure) {
      // Each copy must either give both charts or fail with a CloudError. Comparing the pair makes
      // another kind of error show the name of the copy that caused it.
      expect([name, failure]).toEqual([name, expect.any(CloudError)]);
      refused.push(name);
    }
  }
  const names = ['data', 'data.0', 'data.1', 'data.2', 'data.3', 'xaxis', 'xaxis.0', 'xaxis.1', 'xaxis.2'];
  // Losing a whole row of values is refused, but a row that is merely shorter is drawn. The names
  // are listed in sorted order, and "data" sorts before "no".
  expect(refused.sort()).toEqual(['data cut short', ...names.map((name) => `no ${name}`)]);
  expect(wholeHistory(null).legend).toEqual([]);
});
