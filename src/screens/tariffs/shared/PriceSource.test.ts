import { type dataSourceOption, getHourOptions, getPriceSourceSetting } from './PriceSource';

const countryOf = (number: number) => `config.station.country.${number}`;

test.each([
  ['NORDPOOL', countryOf(127), 'Kr', 2],
  ['NORDPOOL', countryOf(168), '€', 2],
  ['NORDPOOL', countryOf(999), '€', 2],
  ['OCTOPUS', undefined, '£', 3],
  ['ELPRISETJUSTNU', undefined, 'Kr', 5],
  [undefined, undefined, '€', 5],
  ['OTHER', undefined, '€', 5],
])('%s in %s has prices in %s with %d decimals', (source, countryId, unit, decimals) => {
  const told = (['unit', 'feeDecimal', 'priceDecimal'] as const).map((key) =>
    getPriceSourceSetting({ source, countryId, key }),
  );
  expect(told).toEqual([unit, decimals, decimals]);
});

test('a source tells how many hours can be chosen', () => {
  expect(getHourOptions('OCTOPUS')).toEqual([0, 0.5, 1, 1.5, 2, 2.5, 3]);
  expect([undefined, 'NORDPOOL', 'OTHER'].map((source) => getHourOptions(source).length)).toEqual([25, 25, 0]);
});

test.each([
  ['BRV', ['NORDPOOL', 'OCTOPUS', 'ENTSOE', 'ELPRISETJUSTNU']],
  ['GNX', ['OCTOPUS', 'ENTSOE', 'ELPRISETJUSTNU']],
])('the edition %s offers %j', (edition, sources) => {
  jest.isolateModules(() => {
    jest.doMock('@/core/config/build', () => ({ build: { HEADER_KEY: edition } }));
    const { dataSourceOption: options } = require('./PriceSource') as { dataSourceOption: typeof dataSourceOption };
    expect(options.map(({ value }) => value)).toEqual(sources);
  });
});
