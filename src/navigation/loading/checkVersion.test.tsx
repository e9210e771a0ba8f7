import { getAppVersionsById } from '@/api/accountApi';
import { StorageUtils } from '@/core/session/StorageUtils';
import { checkVersion } from './checkVersion';

jest.mock('@/api/accountApi', () => ({ getAppVersionsById: jest.fn() }));

test.each<[string, unknown, boolean, boolean]>([
  ['everybody', null, false, true],
  ['nobody who wants no reminders', true, false, false],
  ['nobody who told the legacy interface so', { rawData: true }, false, false],
  ['everybody, when it is forced', true, true, true],
])('of a newer version is told %s, also on a full phone', async (_, silenced, isForceUpadate, isTold) => {
  await StorageUtils.add('isNoMoreRemindUpdate', silenced);
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(StorageUtils, 'add').mockRejectedValue(new Error('no space'));
  jest.mocked(getAppVersionsById).mockResolvedValue({ apkVersion: '9.0.0', ipaVersion: '9.0.0', isForceUpadate });
  expect(await checkVersion()).toBe(isTold);
  jest.restoreAllMocks();
});
