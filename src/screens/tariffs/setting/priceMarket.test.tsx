import { isOtherMarket, priceFormOf, withRegion, withSource, zonesOf } from './priceMarket';

const countryOf = (number: number) => `config.station.country.${number}`;
const country = (number: number, ...biddingZone: string[]) => ({
  countryName: `Country ${number}`,
  countryKey: countryOf(number),
  biddingZone,
});
const countries = {
  ENTSOE: [country(127, 'NO1', 'NO2'), country(171, 'SE1', 'SE2'), country(14, 'AT')],
  NORDPOOL: [country(127, 'NO1'), country(171, 'SE1', 'SE2')],
  ELPRISETJUSTNU: [country(171, 'SE1', 'SE2')],
};

const setting = {
  source: 'ENTSOE',
  countryId: countryOf(127),
  countryName: 'Country 127',
  biddingZone: 'NO1',
  handlingFee: '0.01000',
  distributionFee: '0.04000',
  taxRate: '25.000',
};
const form = priceFormOf(setting);

test.each([
  // source, country, zone, tax
  ['OCTOPUS', 186, undefined, '5.000'],
  ['ELPRISETJUSTNU', 171, undefined, '0.00'],
  ['NORDPOOL', 127, 'NO1', '0.00'],
  ['ENTSOE', 127, 'NO1', '25.000'],
])('prices of %s are those of country %s in zone %s', (source, number, zone, taxRate) => {
  const next = withSource(form, source, countries);
  expect(next).toMatchObject({ source, region: { value: countryOf(number) }, taxRate, isToCheck: source !== 'ENTSOE' });
  expect(next.region?.text).toBeTruthy();
  expect(next.timeZone?.value).toBe(zone);
});

test('a source without the country leaves it open', () => {
  const austria = withRegion(form, { text: 'Austria', value: countryOf(14), timeZoneList: ['AT'] });
  expect(austria).toMatchObject({ timeZone: { value: 'AT' }, taxRate: '0.00', isToCheck: true });
  const next = withSource(austria, 'NORDPOOL', countries);
  expect([next.region, next.timeZone]).toEqual([undefined, undefined]);
});

test('the same country again leaves the charges, and its zone to be chosen', () => {
  const next = withRegion(form, { text: 'Norway', value: countryOf(127), timeZoneList: ['NO1', 'NO2'] });
  expect(next).toMatchObject({ timeZone: undefined, taxRate: '25.000', isToCheck: false });
});

test('zones come with the country, else from the source', () => {
  expect(zonesOf(form, countries)).toEqual(['NO1', 'NO2']);
  expect(zonesOf({ ...form, region: { ...form.region!, timeZoneList: ['NO5'] } }, {})).toEqual(['NO5']);
  expect(zonesOf({ ...form, region: undefined }, countries)).toEqual([]);
});

test('other charges are no other market', () => {
  expect(isOtherMarket({ ...form, taxRate: '0' }, setting)).toBe(false);
  expect(isOtherMarket({ ...form, timeZone: { text: 'NO2', value: 'NO2' } }, setting)).toBe(true);
});
