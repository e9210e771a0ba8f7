import { withoutSecrets } from './withoutSecrets';

test('no token and no password is shown, however deep it lies', () => {
  const stored = { token: 'a', pwd: 'b', EU: [{ account: 'me', pwd: 'c', isRemember: true }], 'password.EU.me': 'd' };
  expect(withoutSecrets(stored)).toBe('{"EU":[{"account":"me","isRemember":true}]}');
  expect(withoutSecrets(undefined)).toBe('');
});
