import { countries } from './countries';
import { currencies } from './currencies';
import { timeZones } from './timeZones';

test.each([
  ['country', countries, 253],
  ['currency', currencies, 173],
  ['timezone', timeZones, 37],
])('every %s has a key of its own', (kind, list, count) => {
  const keys = Array.from({ length: count }, (_, i) => `config.station.${kind}.${i + 1}`);
  expect(list.map(({ k }) => k).sort()).toEqual(keys.sort());
});

test('the countries that other parts name by number', () => {
  const numbers = { Denmark: 48, Estonia: 52, Latvia: 96, Lithuania: 101, Norway: 127, Finland: 168, Sweden: 171 };
  for (const [name, number] of Object.entries({ ...numbers, 'United Kingdom': 186 })) {
    expect(countries[number - 1].v).toContain(`(${name})`);
  }
});
