import { getSizeFromStyle } from './getSizeFromStyle';
import { pageLinkText } from './pageLinkText';

test.each([
  ['Germany', 'Germany'],
  [{ text: 'Germany', value: 'de' }, 'Germany'],
  [{ value: 'de' }, 'de'],
  [{ text: 'Germany' }, ''],
  [[{ text: 'A', value: 1 }, { value: 'B' }], 'A/B'],
  [0, ''],
  [undefined, ''],
  ['Two\r\nlines', 'Twolines'],
  ['Egypt مصر', 'Egypt'],
  ['مصر', 'مصر'],
])('a page link shows %j as %j', (value, expected) => {
  expect(pageLinkText(value)).toBe(expected);
});

test('the last size of a list of styles counts', () => {
  expect(getSizeFromStyle([{ width: 10, height: 20 }, null, [{ width: 30 }], { width: undefined }])).toEqual({
    width: 30,
    height: 20,
  });
});
