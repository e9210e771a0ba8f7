import { StorageUtils } from '@/core/session/StorageUtils';
import { isUpdateDue } from './updateNotice';

test.each([
  ['nothing', null, false, true],
  ['that the user wants no reminders', true, false, false],
  ['the same by the older interface', { rawData: true }, false, false],
  ['the same, of a forced update', true, true, true],
  ['that the storage is damaged', new Error(), false, true],
])('with %s stored', async (_, stored, isForceUpadate, isDue) => {
  const get = jest.spyOn(StorageUtils, 'get');
  if (stored instanceof Error) get.mockRejectedValue(stored);
  else get.mockResolvedValue(stored);
  expect(await isUpdateDue({ ipaVersion: '99.0.0', apkVersion: '99.0.0', isForceUpadate } as never)).toBe(isDue);
});
