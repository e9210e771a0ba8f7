import { isSameInput } from './isSameInput';

test.each([
  ['50', '50.0', true],
  ['50.', 50, true],
  ['-', '-', true],
  ['', undefined, true],
  ['5', 50, false],
  ['', 0, false],
  ['abc', 5, false],
])('"%s" is %s already: %s', (typed, value, isSame) => {
  expect(isSameInput(typed, value)).toBe(isSame);
});
