import type { StrategyPoint } from '@/api/stationApi';
import { clockText, generateTimeRangeMap } from '../shared/priceThresholdRules';
import { modeDurations } from './modeDurations';
import { timeLabels } from './timeLabels';

/** The cells of a day with a letter each for the mode. Where the clocks change, `from` is replaced by `to`. */
const day = (modes: string, timeCell: number, [from, ...to]: string[] = []) =>
  generateTimeRangeMap(timeCell)
    .flatMap((name) => (name.startsWith(from) ? to : name))
    .map((name, order) => ({ order, name, workMode: modes[order] }) as StrategyPoint);

const spring = ['02'];
const autumn = ['02', '02:00', '02:00'];

test.each<[string, string, number, string[] | undefined, string[]]>([
  ['one mode', 'a'.repeat(24), 60, undefined, ['a 0-24']],
  ['two modes', 'a'.repeat(6) + 'b'.repeat(18), 60, undefined, ['a 0-6', 'b 6-24']],
  ['half an hour', `${'a'.repeat(27)}b${'a'.repeat(20)}`, 30, undefined, ['a 0-13.5', 'b 13.5-14', 'a 14-24']],
  ['an hour less', 'a'.repeat(2) + 'b'.repeat(21), 60, spring, ['a 0-3', 'b 3-24']],
  ['an hour more', 'a'.repeat(12) + 'b'.repeat(13), 60, autumn, ['a 0-11', 'b 11-24']],
  ['the hour that comes twice', 'a'.repeat(3) + 'b'.repeat(22), 60, autumn, ['a 0-3', 'b 2-24']],
])('the modes of a day with %s', (_, modes, timeCell, change, expected) => {
  const points = day(modes, timeCell, change);
  const found = modeDurations(points, timeCell).map(
    ({ start, end, workMode }) => `${workMode} ${start / 60}-${end / 60}`,
  );
  expect(found).toEqual(expected);

  const labels = timeLabels({ points, timeCell }).map((label) => label.trim());
  expect([labels.length, labels[0], labels.at(-2), labels.at(-1)]).toEqual([
    points.length + 1,
    '00:00',
    clockText(24 * 60 - timeCell),
    '24:00',
  ]);
});

test('without prices it is the general mode all day', () => {
  expect(modeDurations([], 60)).toEqual([{ start: 0, end: 1440, workMode: 'GENERAL_MODE' }]);
});
