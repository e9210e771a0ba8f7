import { ringShares } from './ringShares';

it.each([
  [
    ['55', '45'],
    [0.55, 0.45],
  ],
  [
    ['100', '0'],
    [1, 0],
  ],
  [
    ['30', '--'],
    [1, 0],
  ],
  [['0', '0'], null],
  [['--', '--'], null],
  [[undefined, null], null],
  [
    ['-5', '100'],
    [0, 1],
  ],
])('%j', (percents, shares) => {
  expect(ringShares(percents)).toEqual(shares);
});
