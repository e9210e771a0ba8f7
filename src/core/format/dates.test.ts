import { formatDateString, getUTCOffsetFull } from './dates';

test.each([
  ['2024-05-20', undefined, 'DD.MM.YYYY', '20.05.2024'],
  ['2024-05', 'month', 'DD/MM/YYYY', '05.2024'],
  ['2024-05', 'month', 'YYYY-MM-DD', '2024.05'],
  ['2024', 'year', 'DD.MM.YYYY', '2024'],
  ['2024-05-20', 'minutes', 'DD.MM.YYYY', '00:00 20.05.2024'],
  ['2024-05-20', 'seconds', undefined, '00:00:00 2024-05-20'],
  ['', 'day', undefined, ''],
] as const)('%s as %s in %s is %s', (date, kind, format, expected) => {
  expect(formatDateString(date, kind, format)).toBe(expected);
});

test.each([
  [-480, 'UTC+08:00'],
  [180, 'UTC-03:00'],
  [-345, 'UTC+05:45'],
  [30, 'UTC-00:30'],
  [0, 'UTC+00:00'],
])('an offset of %d minutes is %s', (minutes, expected) => {
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(minutes);
  expect(getUTCOffsetFull()).toBe(expected);
});
