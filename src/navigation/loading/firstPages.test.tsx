import { StorageUtils, userInfo } from '@/core/session/sessionGlobals';
import { getIpAddress } from '@/platform/network';
import { checkVersion } from './checkVersion';
import { firstPages } from './firstPages';

jest.mock('@/platform/network', () => ({ getIpAddress: jest.fn() }));
jest.mock('./checkVersion', () => ({ checkVersion: jest.fn() }));

test.each<[string, string | Error, boolean, object, string | undefined]>([
  ['at home without a session', '192.168.1.7', false, {}, 'loading login'],
  ['with an owner’s session', '192.168.1.7', false, { token: 'a', userDetail: { userType: 'OWNER' } }, 'owner'],
  ['with a plant’s session', '192.168.1.7', false, { token: 'a', userDetail: { userType: 'PLANT' } }, 'distributor'],
  ['with a session of unknown type', '192.168.1.7', false, { token: 'a' }, 'login'],
  ['with a token of the legacy interface', '192.168.1.7', false, { token: { rawData: 'a' } }, 'loading login'],
  ['when a newer version is due', '192.168.1.7', true, { token: 'a' }, undefined],
  ['at a datalogger’s access point', '10.10.100.254', true, { token: 'a' }, 'loading directConnection/login'],
  ['in a network that only looks like one', '10.10.100.254.1', false, {}, 'loading login'],
  ['without an address', new Error('no network'), false, {}, 'loading login'],
])('%s', async (_, address, isUpdateDue, stored, names) => {
  if (address instanceof Error) jest.mocked(getIpAddress).mockRejectedValue(address);
  else jest.mocked(getIpAddress).mockResolvedValue(address);
  jest.mocked(checkVersion).mockResolvedValue(isUpdateDue);
  await Promise.all(['token', 'userDetail'].map(StorageUtils.remove));
  for (const [key, value] of Object.entries(stored)) await StorageUtils.add(key, value);

  expect((await firstPages())?.map(({ name }) => name).join(' ')).toBe(names);
});

test('dates stand as the user writes them before the cloud has told so', async () => {
  jest.mocked(checkVersion).mockResolvedValue(false);
  await StorageUtils.add('token', 'a');
  await StorageUtils.add('userDetail', { userType: 'OWNER', dateType: 'user.dateFormat.DD.MM.YYYY.3' });
  await firstPages();
  expect(userInfo.dateType).toBe('DD.MM.YYYY');
});
