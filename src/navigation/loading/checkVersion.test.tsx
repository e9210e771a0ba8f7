import { getAppVersionsById } from '@/api/accountApi';
import { StorageUtils } from '@/core/session/StorageUtils';
import { checkVersion } from './checkVersion';

jest.mock('@/api/accountApi', () => ({ getAppVersionsById: jest.fn() }));

test('a newer version is told of on a full phone too', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(StorageUtils, 'add').mockRejectedValue(new Error('no space'));
  jest.mocked(getAppVersionsById).mockResolvedValue({ apkVersion: '9.0.0', ipaVersion: '9.0.0' });
  expect(await checkVersion()).toBe(true);
});
