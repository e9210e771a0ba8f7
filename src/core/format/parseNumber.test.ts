import { parseNumber } from './parseNumber';

test.each([
  ['12', 12],
  ['12.5', 12.5],
  ['12,5', 12.5],
  [' 12,5 ', 12.5],
  ['-0,25', -0.25],
  ['+3', 3],
  [',5', 0.5],
  ['12,', 12],
  ['0', 0],
  ['', undefined],
  ['-', undefined],
  [',', undefined],
  ['12a', undefined],
  ['1,2,3', undefined],
  // A thousand or a little more than one: better to ask than to guess.
  ['1.234,5', undefined],
  ['1 234', undefined],
  ['1e3', undefined],
  ['Infinity', undefined],
])('%p is %p', (text, expected) => {
  expect(parseNumber(text)).toBe(expected);
});
