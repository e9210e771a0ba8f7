import { shareOf } from './shareOf';

it.each([
  ['a third', 1, 3, [33.33, 33.33, '66.67']],
  ['half of texts', '5', '10', [50, 50, '50.00']],
  ['none', 0, 5, [0, 0, '100.00']],
  ['all', 5, 5, [100, 100, undefined]],
  ['more than all', 9, 5, [100, 100, undefined]],
  ['what has no sum', 0, 0, [0, 100, undefined]],
  ['what is not known', undefined, 5, [0, undefined, undefined]],
  ['an unknown sum', 5, null, [0, undefined, undefined]],
] as const)('the share of %s', (_, part, sum, [filled, own, rest]) => {
  expect(shareOf(part, sum)).toEqual({ filled, part: own, rest });
});
