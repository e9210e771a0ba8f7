import type { StrategyPoint } from '@/api/stationApi';
import { generateTimeRangeMap } from '../shared/priceThresholdRules';
import { placeOfTime } from './placeOfTime';

const starts = (timeCell: number) => generateTimeRangeMap(timeCell).map((cell) => cell.slice(0, 5));
const pointsAt = (names: string[]) => names.map((name) => ({ name }) as StrategyPoint);
const springDay = starts(60).filter((start) => start !== '02:00');

test.each([
  ['14:30 in half hours', starts(30), 30, '14:30'],
  ['14:00 in hours', starts(60), 60, '14:00'],
  ['14:00 of names that tell the end as well', generateTimeRangeMap(60), 60, '14:00-15:00'],
  ['14:00 on a day without the hour after two', springDay, 60, '14:00'],
  ['nothing where the hour has no price', starts(60).slice(0, 12), 60, undefined],
])('at 14:37 the price of %s applies', (_, names, timeCell, expected) => {
  const place = placeOfTime(pointsAt(names), timeCell, 14 * 60 + 37);
  expect(place === undefined ? undefined : names[place]).toBe(expected);
});
