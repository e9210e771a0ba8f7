import { forgetLegacyLogin, getLegacyLogin, keepLegacyLogin } from './legacyLogin';
import { base64Encode } from './passwordCodec';
import { StorageUtils } from './StorageUtils';

jest.mock('@/platform/secureStorage', () => jest.requireActual('@/platform/secureStorage.web'));

test('the legacy login keeps its password, but not where it can be read, and goes with its account', async () => {
  const [username, password] = ['ann@example.com', 'Sunny-day1'].map(base64Encode);
  await StorageUtils.add('rememberAccount', { rawData: { username, password } });

  const login = { account: 'ann@example.com', pwd: 'Sunny-day1' };
  expect(await getLegacyLogin()).toEqual(login);
  expect(await StorageUtils.get('rememberAccount')).toEqual({ rawData: { username } });

  await forgetLegacyLogin('bob@example.com');
  expect(await getLegacyLogin()).toEqual(login);
  await forgetLegacyLogin('Ann@example.com');
  expect(await getLegacyLogin()).toBeUndefined();
});

test('a damaged record gives way to the next login', async () => {
  await StorageUtils.add('rememberAccount', { rawData: { username: 'no Base64!' } });
  const login = { account: 'ann@example.com', pwd: 'Sunny-day1' };
  await keepLegacyLogin(login);
  expect(await getLegacyLogin()).toEqual(login);
});
