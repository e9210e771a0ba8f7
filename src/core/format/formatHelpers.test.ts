import {
  countDecimalPlaces,
  createOneIntlNumber,
  decimalFormatter,
  msgDescFormatter,
  needUpdateVersion,
  numberFormatter,
  numWay,
  quantityText,
} from './formatHelpers';

test.each([
  ['en', { value: 1234.5 }, '1234.5'],
  ['de', { value: 1234.5 }, '1234,5'],
  ['en', { value: 3, decimal: 2 }, '3.00'],
  ['en', { value: 2.3456, decimal: 2 }, '2.346'],
  ['en', { value: 0.9876543 }, '0.988'],
  ['de', { value: '12.50 kW' }, '12,50 kW'],
  ['de', { value: '08:30' }, '08:30'],
  ['en', { value: '1,066.62' }, '1066.62'],
  ['de', { value: '-1,234,567.5 kWh' }, '-1234567,5 kWh'],
  ['en', { value: '[5,100]' }, '[5,100]'],
  ['de', { value: '' }, '--'],
  ['en', { value: Number.NaN }, '--'],
  ['en', { value: null, defaultString: '' }, ''],
])('in %s %j reads %j', (language, number, text) => {
  createOneIntlNumber(language);
  expect(numberFormatter(number)).toBe(text);
});

test.each([
  ['en', 10, 'kW', '10 kW'],
  ['de', '-1.50', 'kW', '-1,50 kW'],
  ['en', 50, '%', '50%'],
  ['de', 50, '%', '50 %'],
  ['en', null, 'kΩ', '--'],
  ['de', '23.5', '℃', '23,5 °C'],
  ['en', '--', 'h', '--'],
  ['de', 0.99, undefined, '0,99'],
  ['de', '1,066.62', 'kWh', '1066,62 kWh'],
  ['de', '192.168.1.50', '', '192.168.1.50'],
  ['de', '02:00:5E:10:00:01', '', '02:00:5E:10:00:01'],
  ['de', '2025-03-14 09:05:00', '', '2025-03-14 09:05:00'],
  ['de', 'V1.02', '', 'V1.02'],
  ['de', '004711', '', '004711'],
])('in %s %j, measured in %s, reads %j', (language, value, unit, text) => {
  createOneIntlNumber(language);
  expect(quantityText(value, unit).replace('\u00A0', ' ')).toBe(text);
});

test('ranges and typed decimals are written as the language does', () => {
  createOneIntlNumber('pl');
  expect([msgDescFormatter('[0.0, 650.0]'), decimalFormatter('1.5'), decimalFormatter(undefined)]).toEqual([
    '[0,0; 650,0]',
    '1,5',
    '',
  ]);
  createOneIntlNumber('en');
  expect([msgDescFormatter('[0.0, 650.0]'), decimalFormatter('1,5')]).toEqual(['[0.0, 650.0]', '1.5']);
});

test.each([
  ['2.10.0', '2.9.9', true],
  ['2.1', '2.1.0', false],
  ['2.1.1', '2.1', true],
  ['1.2.9', '1.2.10', false],
])('%s is newer than %s: %s', (latest, current, isNewer) => {
  expect(needUpdateVersion(latest, current)).toBe(isNewer);
});

test('decimals of ranges and padded numbers', () => {
  expect(['[0.01,100]', '[-0.5, 10]', '[1, 6000]', 5].map(countDecimalPlaces)).toEqual([2, 1, 0, 0]);
  expect([numWay('1.5', 2), numWay(3, 2), numWay(1.2345, 2), numWay('abc', 2)]).toEqual([
    '1.50',
    '3.00',
    '1.2345',
    false,
  ]);
});
