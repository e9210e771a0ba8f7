import { labelIntervalAt } from './labelIntervalAt';

it.each([
  ['a day', 288, 47, { 100: 47, 84: 47, 83: 23, 50: 11, 40: 11, 20: 5, 10: 3, 8: 2, 5: 1, 3.7: 0, 3: 0 }],
  ['a month', 30, 1, { 100: 1, 60: 1, 50: 0, 4: 0 }],
  ['a year', 12, 0, { 100: 0, 4: 0 }],
])('labels of %s grow denser as less of it is in view', (_, labelCount, widest, intervals) => {
  const found = Object.keys(intervals).map((span) => [span, labelIntervalAt(Number(span), labelCount, widest)]);
  expect(Object.fromEntries(found)).toEqual(intervals);
});
