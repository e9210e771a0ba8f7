import { byteText, readableText } from './byteText';

test.each([
  ['Home 2.4', 'Home 2.4'],
  ['Café', 'Caf\xc3\xa9'],
  ['五楼€', '\xe4\xba\x94\xe6\xa5\xbc\xe2\x82\xac'],
])('%s is held in UTF-8', (typed, held) => {
  expect([byteText(typed), readableText(held)]).toEqual([held, typed]);
});

test('other bytes stay as they are', () => expect(readableText('Caf\xe9')).toBe('Caf\xe9'));
