import { createOneIntlNumber } from './formatHelpers';
import { loggedValue } from './loggedValue';

beforeAll(() => createOneIntlNumber('de'));

test.each([
  ['5.0 kW', '5,0 kW'],
  ['-1.250', '-1,250'],
  [12.5, '12,5'],
  ['90%', '90%'],
  ['08:00-11:30', '08:00-11:30'],
  ['2024-05-13', '2024-05-13'],
  ['V5.18', 'V5.18'],
  ['192.168.1.10', '192.168.1.10'],
  ['0012', '0012'],
  ['On', 'On'],
  [null, ''],
])('%j reads %j', (value, text) => {
  expect(loggedValue(value)).toBe(text);
});
