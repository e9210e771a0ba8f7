import { switchLanguage } from '@/core/i18n/i18nCore';
import { dayData, periodData } from './chartData';

beforeAll(() => switchLanguage('en'));

const at = (time: string) => new Date(`2025-06-10T${time}`).getTime();

it('spreads the points of a day over all of it, each at its time', () => {
  const { series, labels } = dayData(
    '2025-06-10',
    [
      { key: 'power', name: 'PV, all', unit: 'kW' },
      { key: 'SOC', name: 'Charge', unit: '%' },
    ],
    [
      { time: at('00:00'), power: '0.00', SOC: '' },
      { time: at('08:04:58'), power: 1.5, SOC: null },
      { time: at('08:10:01'), power: 2, SOC: 50 },
    ],
  );
  expect([labels.length, labels[0], labels.at(-1)]).toEqual([288, '00:00', '23:55']);
  expect(series.map(({ name, unit }) => [name, unit])).toEqual([
    ['PV all,kW,,', 'kW'],
    ['Charge,%,,', '%'],
  ]);
  const shown = series.map(({ data }) => data.flatMap(({ value }, place) => (value === null ? [] : [[place, value]])));
  expect(shown).toEqual([
    [
      [0, 0],
      [97, 1.5],
      [98, 2],
    ],
    [[98, 50]],
  ]);
  expect(series[0].data[98].name).toBe('08:10 10.06.2025');
});

it.each([
  [5, 288, 47],
  [10, 144, 23],
  [15, 96, 15],
])('draws a line through points that come every %i minutes, though not quite on time', (minutes, places, interval) => {
  const count = (24 * 60) / minutes;
  const points = Array.from({ length: count }, (_, index) => ({
    time: at('00:00') + (index * minutes + (index % 3) / 10) * 60_000,
    power: 1,
  }));
  const { series, labelInterval } = dayData('2025-06-10', [{ key: 'power', name: 'PV' }], points);
  expect(series[0].data.map(({ value }) => value)).toEqual(Array(places).fill(1));
  expect(labelInterval).toBe(interval);
});

it.each([
  ['pMeter', undefined, ', Export, Import'],
  ['TotalActivePower', { deviceType: 6, installPosition: 2 }, ', Export, Import'],
  ['TotalActivePower', { deviceType: 6, installPosition: 1 }, ',,'],
  ['Battery_P', undefined, ', Discharging, Charging'],
  ['power', undefined, ',,'],
])('tells what the sign of %s of %o means', (key, device, meaning) => {
  const { series } = dayData('2025-06-10', [{ key, name: 'Power', unit: 'kW' }], [], device);
  expect(series[0].name).toBe(`Power,kW${meaning}`);
});

const days = Array.from({ length: 28 }, (_, index) => index + 1);

it.each([
  [{ date: '2025-02', tab: 1 }, [1, 2], days.map(String), days.map((day) => (day < 3 ? day : null)), '01.02.2025'],
  // Only two months are known: neither stands under another one's name.
  [
    { date: '2025', tab: 2 },
    [3, 5],
    ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'],
    [null, null, 1, null, 2, null, null, null, null, null, null, null],
    '01.2025',
  ],
  [{ date: '', tab: 3 }, [2024, 2025], ['2024', '2025'], [1, 2], '2024'],
] as const)('bars of %o', (view, places, labels, values, head) => {
  const entries = places.map((place, index) => ({ place, made: index + 1 }));
  const data = periodData(view, [{ key: 'made', name: 'Made', unit: 'kWh' }], entries);
  expect(data.labels).toEqual(labels);
  expect(data.series[0].data.map(({ value }) => value)).toEqual(values);
  expect(data.series[0].data[0].name).toBe(head);
});
