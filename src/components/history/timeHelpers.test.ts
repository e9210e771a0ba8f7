/*
 * Pins down how the time helpers write dates and cut periods into points. The first table shortens
 * a date pattern to a month or a year, the second names chart points from a date and a label, and
 * the last test steps through clock periods.
 */
import { formatTime, generateTimeArray, getDateFormatByDateType } from './timeHelpers';

test.each([
  ['YYYY.MM.DD', 'month', 'YYYY.MM'],
  ['MM/DD/YYYY', 'month', 'MM/YYYY'],
  ['DD.MM.YYYY', 'month', 'MM.YYYY'],
  ['YYYY-MM-DD', 'year', 'YYYY'],
  ['MM.DD.YYYY', 'year', 'YYYY'],
  ['DD.MM.YYYY', 'year', 'YYYY'],
  ['DD.MM.YYYY', 'day', 'DD.MM.YYYY'],
])('%s for a %s is %s', (format, type, expected) => {
  expect(getDateFormatByDateType(format, type)).toBe(expected);
});

test.each([
  ['2024-05-20', '00:05', 'day', true, '00:05 20.05.2024'],
  ['2024-05-20', '00:05', 'day', false, '20.05.2024'],
  // In Central Europe the clocks skip this hour.
  ['2024-03-31', '02:30', 'day', true, '02:30 31.03.2024'],
  ['2024-05', '01', 'month', true, '01.05.2024'],
  ['2024.05', '01', 'month', true, '01.05.2024'],
  ['2024', '05', 'year', true, '05.2024'],
  ['', '20240501', 'month', true, '01.05.2024'],
  ['2024', '2019', 'toDate', true, '2019'],
])('the point %s %s of a %s chart', (date, label, type, withClock, expected) => {
  expect(formatTime(date, label, type, 'DD.MM.YYYY', withClock)).toBe(expected);
});

test('time points of periods', () => {
  const hour = generateTimeArray(['00:00:00-01:00:00']);
  expect([hour.length, hour[0], hour.at(-1)]).toEqual([12, '00:00:00', '00:55:00']);
  // A start is copied as written, so 23:50 keeps its short form. From 22:00 to 06:00 the end is
  // the smaller number, so the loop never runs and the start stands alone.
  expect(generateTimeArray(['23:50-24:00:00', '22:00:00-06:00:00'])).toEqual(['23:50', '23:55:00', '22:00:00']);
});
