import { shortened } from './shortened';

test('a description is cut when it is wider than the window allows', () => {
  const text = (length: number) => '模'.repeat(length);
  expect(shortened(text(59), 375)).toBeUndefined();
  expect(shortened(text(61), 375)).toBe(`${text(60)}...`);
  expect(shortened(text(59), 360)).toBe(`${text(57)}...`);
});
