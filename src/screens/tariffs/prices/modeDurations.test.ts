import type { StrategyPoint } from '@/api/stationApi';
import { modeDurations } from './modeDurations';

const runs = (modes: string, timeCell: number) =>
  modeDurations(
    [...modes].map((workMode) => ({ workMode }) as StrategyPoint),
    timeCell,
  ).map(({ start, end, workMode }) => `${workMode} ${start / 60}-${end / 60}`);

test.each([
  ['a'.repeat(24), 60, ['a 0-24']],
  ['a'.repeat(6) + 'b'.repeat(18), 60, ['a 0-6', 'b 6-24']],
  [`${'a'.repeat(27)}b${'a'.repeat(20)}`, 30, ['a 0-13.5', 'b 13.5-14', 'a 14-24']],
  ['', 60, ['GENERAL_MODE 0-24']],
])('%s in cells of %d minutes: %j', (modes, timeCell, expected) => {
  expect(runs(modes, timeCell)).toEqual(expected);
});
