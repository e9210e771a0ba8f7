import { upgradeTime } from './upgradeTime';

test('a time is told on the phone’s clock, and none where there is none', () => {
  expect(upgradeTime('2025-06-10 13:20:05')).toMatch(/^13:20:05 2025.06.10 UTC[+-]\d\d:\d\d$/);
  const local = new Date('2025-06-10T13:20:05Z').getHours().toString().padStart(2, '0');
  expect(upgradeTime('2025-06-10T13:20:05Z').slice(0, 2)).toBe(local);
  expect([undefined, null, '', '--'].map(upgradeTime)).toEqual(['--', '--', '--', '--']);
});
