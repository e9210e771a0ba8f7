import { type DateKind, isAtLimit, stepDate } from './dateSteps';

beforeAll(() => jest.useFakeTimers({ now: new Date(2025, 5, 15) }));
afterAll(() => jest.useRealTimers());

it.each<[string, DateKind, 1 | -1, string]>([
  ['2024-03-01', 'day', -1, '2024-02-29'],
  ['2023-03-01', 'day', -1, '2023-02-28'],
  ['2024-12-31', 'day', 1, '2025-01-01'],
  // In Berlin these days have 23 and 25 hours; in Cairo the last one has no midnight.
  ['2026-03-29', 'day', 1, '2026-03-30'],
  ['2026-10-25', 'day', 1, '2026-10-26'],
  ['2026-04-25', 'day', -1, '2026-04-24'],
  ['2024-01', 'month', -1, '2023-12'],
  ['2024-12', 'month', 1, '2025-01'],
  ['2024-09', 'month', 1, '2024-10'],
  ['2024', 'year', -1, '2023'],
  ['1995', 'year', -1, '1994'],
  ['1994', 'year', -1, '1994'],
  ['2024', 'year', 1, '2025'],
  ['', 'ALL_YEAR', 1, ''],
])('steps from %s (%s) by %i to %s', (date, kind, step, expected) => {
  expect(stepDate(date, kind, step)).toBe(expected);
});

it.each<[DateKind, string[]]>([
  ['day', ['2025-06-29', '2025-06-30', '2025-07-01']],
  ['month', ['2025-05', '2025-06', '2025-07']],
  ['year', ['2024', '2025', '2026']],
])('stops at the limit that holds for a %s', (kind, dates) => {
  expect(dates.map((date) => isAtLimit(date, kind, 1, '2025-06-30'))).toEqual([false, true, true]);
  expect(dates.map((date) => isAtLimit(date, kind, -1, '2025-06-30'))).toEqual([true, true, false]);
});

it('knows no limit without one, and no steps through a lifetime', () => {
  expect(isAtLimit('2099-01-01', 'day', 1, undefined)).toBe(false);
  expect(isAtLimit('', 'toDate', 1, undefined)).toBe(true);
});
