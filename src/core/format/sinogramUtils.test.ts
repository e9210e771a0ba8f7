import { getSinogramLength, sinogramSubstring } from './sinogramUtils';

test('wide letters count twice as much as Latin ones', () => {
  expect(['', 'abc', '自用模', 'é½', 'жλ'].map(getSinogramLength)).toEqual([0, 1.5, 3, 1, 2]);
});

test.each([
  ['abcdef', 0, 1, 'abc'],
  ['abcdef', 1, 2, 'cde'],
  ['自用模', 0, 1, '自用'],
  ['a自b', 0, 9, 'a自b'],
])('%s from %d to %d', (text, start, end, part) => {
  expect(sinogramSubstring(text, start, end)).toBe(part);
});
