/*
 * Checks the history charts of single devices against the seeded plant: the inverters' values must
 * add up to the station's chart, and a device that was offline must show gaps.
 */
import { Plant } from '../plant/Plant';
import { stationIds } from '../plant/seedStations';
import { chosenOf, periodOf } from './deviceHistory';
import { stationChart } from './stationChart';

/**
 * A fixed moment, so that the plant does not depend on the day of the run.
 */
const noon = Date.parse('2026-06-10T10:00:00Z');

type Chart = ReturnType<typeof periodOf>;
/**
 * A key that the legend lacks gives undefined instead of values.
 */
const valuesOf = ({ legend, data }: Chart, key: string) => data[legend.indexOf(key)]?.map(({ value }) => value);

it('tells of devices what their station tells of them together', () => {
  const station = new Plant(noon).stations.find(({ id }) => id === stationIds.farm)!;
  const wanted = [
    ['DAY', '2026-06-09', 'PpvInput', 'PV_POWER'],
    ['MONTH', '2026-06', 'EpvDay', 'PV_GENERATOR_ELECTRICITY'],
  ];
  for (const [dateType, date, key, together] of wanted) {
    const charts = station.inverters.map((device) => periodOf({ station, device }, { date, dateType }, 'en'));
    const whole = valuesOf(stationChart(station, date, dateType, 'en'), together);
    const [first, second] = charts.map((chart) => valuesOf(chart, key));
    // Null and zero pass through unchanged on both sides. Real sums are compared with closeTo,
    // since adding fractions may differ in the last digits.
    expect(first.map((value, place) => value && value + second[place]!)).toEqual(
      whole.map((value) => value && expect.closeTo(value)),
    );
  }
});

it('knows nothing of a device from while it was offline', () => {
  const station = new Plant(noon).stations.find(({ id }) => id === stationIds.school)!;
  const device = station.devices.find(({ name }) => name === 'Bicycle shed')!;
  const gaps = (date: string) =>
    valuesOf(chosenOf({ station, device }, ['PpvInput'], date, 'en'), 'PpvInput').filter((value) => value === null);
  // No gap on the 7th, and 288 on the 9th, as many as a day has steps of five minutes.
  expect([gaps('2026-06-07'), gaps('2026-06-09')].map(({ length }) => length)).toEqual([0, 288]);
});
