import { setUnitConversion, setValueConversion } from './unitConversion';

it.each([
  ['999.5', '999.50', ''],
  ['12', '12.00', ''],
  ['1,234.5', '1.23', 'k '],
  ['2,500,000', '2.50', 'M '],
  ['1,234,567', '1.23', 'M '],
  ['12,345,678,901', '12.35', 'G '],
  [12.345, '12.35', ''],
  [null, '--', ''],
  ['', '--', ''],
  ['n/a', '--', ''],
])('shows %s as %s with the prefix "%s"', (value, text, prefix) => {
  expect([setValueConversion(value), setUnitConversion(value)]).toEqual([text, prefix]);
});
