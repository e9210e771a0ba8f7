import { pathOf, requestAddress } from './requestAddress';

test.each([
  [
    'one slash between base and path',
    'https://api.example/gen2api/',
    'app/user',
    {},
    'https://api.example/gen2api/app/user',
  ],
  ['a path with slashes of its own', 'https://api.example', '//app/user', {}, 'https://api.example/app/user'],
  [
    'parameters after a query',
    'https://api.example',
    '/a?sn=1',
    { quiet: true },
    'https://api.example/a?sn=1&quiet=true',
  ],
  [
    'empty, missing and special values',
    'https://api.example',
    '/a',
    { text: '', none: null, absent: undefined, zero: 0, name: 'Käthe & Co+' },
    'https://api.example/a?text=&zero=0&name=K%C3%A4the+%26+Co%2B',
  ],
])('%s', (_, base, path, params, address) => {
  expect(requestAddress(base, path, params)).toBe(address);
});

test('a value stays one segment of its path', () => {
  expect(pathOf('/app/user', 'a/b?c=d', 7, 'edit')).toBe('/app/user/a%2Fb%3Fc%3Dd/7/edit');
  expect(pathOf('/app/user', '')).toBe('/app/user/');
});
