import { base64Codec } from './base64Codec';

const { btoa, atob } = base64Codec;

test.each([
  ['', ''],
  ['hide', 'aGlkZQ=='],
  ['UTC+02:00', 'VVRDKzAyOjAw'],
  ['\0ÿ', 'AP8='],
])('%j is %j in Base64', (text, encoded) => {
  expect(btoa(text)).toBe(encoded);
  expect(atob(encoded)).toBe(text);
});

test('what cannot be written or read in it is refused', () => {
  expect(() => btoa('中')).toThrow(
    "'btoa' failed: The string to be encoded contains characters outside of the Latin1 range.",
  );
  expect(() => atob('abcde===')).toThrow("'atob' failed: The string to be decoded is not correctly encoded.");
});
