import { lastMonths } from './warnQuery';

test.each([
  ['2025-06-10 00:10', '2025-03-10', '2025-06-10'],
  ['2025-05-31 23:50', '2025-03-03', '2025-05-31'],
  ['2024-05-31 12:00', '2024-03-02', '2024-05-31'],
  ['2025-02-28 12:00', '2024-11-28', '2025-02-28'],
])('on %s warnings are shown from %s to %s', (now, startTime, endTime) => {
  expect(lastMonths(new Date(now))).toEqual({ startTime, endTime });
});
