import { generateTimeIntervals, overlaps, rangeText, runAfterPress, runOf } from './timeCells';

const halfHours = generateTimeIntervals(30);

/** Presses the cells that start at these times, and tells the range after the last press. */
function press(presses: string, first?: string): string {
  const indexes = presses.split(' ').map((time) => halfHours.findIndex(({ start }) => start === time));
  return rangeText(halfHours, indexes.reduce(runAfterPress, runOf(halfHours, first)));
}

test('the grid ends a minute before midnight', () => {
  expect([15, 30, 60].map((interval) => generateTimeIntervals(interval).length)).toEqual([96, 48, 24]);
  expect(generateTimeIntervals(60).at(-1)).toEqual({ start: '23:00', end: '23:59' });
});

test.each([
  ['10:00', '10:00-10:30'],
  ['10:00 11:30', '10:00-12:00'],
  ['11:30 10:00', '10:00-12:00'],
  ['10:00 11:30 10:00', '10:30-12:00'],
  ['10:00 11:30 10:00 11:30', '10:30-11:30'],
  ['10:00 11:30 10:30', '11:00-12:00'],
  ['10:00 11:30 11:00', '10:00-11:00'],
  ['10:00 11:30 23:30', '10:00-23:59'],
  ['10:00 10:00', '--'],
])('pressing %s chooses %s', (presses, range) => {
  expect(press(presses)).toBe(range);
});

test('a slot covers every cell that it touches', () => {
  expect(press('12:00', '10:10-11:00')).toBe('10:00-12:30');
  expect(press('12:00', '22:00-06:00')).toBe('12:00-12:30');
  const covered = (timeRange: string) => halfHours.filter((cell) => overlaps(cell, { timeRange })).length;
  expect(['22:00-23:59', '10:10-10:20', '22:00-06:00', '--'].map(covered)).toEqual([4, 1, 16, 0]);
});
