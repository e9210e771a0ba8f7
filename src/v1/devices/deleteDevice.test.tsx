import { showToast } from '@/core/toast/Toast';
import { deleteDeviceV1, queryMonitorDeviceList } from '../api/device';
import { ask } from '../kit/questions';
import { deleteDevice } from './deleteDevice';

jest.mock('@/core/toast/Toast', () => ({ showToast: jest.fn() }));
jest.mock('../api/device', () => ({ deleteDeviceV1: jest.fn(), queryMonitorDeviceList: jest.fn() }));
jest.mock('../kit/questions', () => ({ ask: jest.fn() }));

const master = { id: '1900000000000000101', deviceSn: 'A110240000330045', masterOrSlave: 2, stationId: '7' };

beforeEach(() => {
  jest.clearAllMocks();
  // Somebody who says yes.
  jest.mocked(ask).mockImplementation(async ({ work }) => {
    const outcome = await Promise.allSettled([work?.()]);
    return outcome[0].status === 'fulfilled';
  });
});

test('a master goes with its own slaves alone', async () => {
  const devices = [master.id, null, '5', master.id].map((parentId, place) => ({ id: String(place), parentId }));
  jest.mocked(queryMonitorDeviceList).mockResolvedValue(devices);
  expect(await deleteDevice(master)).toBe(true);
  expect(deleteDeviceV1).toHaveBeenCalledWith([master.id, '0', '3']);

  await deleteDevice({ ...master, masterOrSlave: 1 });
  expect(deleteDeviceV1).toHaveBeenLastCalledWith([master.id]);
});

test('nothing is deleted, nor told as deleted, while its slaves are not known', async () => {
  jest.mocked(queryMonitorDeviceList).mockRejectedValue(new Error('Busy'));
  expect(await deleteDevice(master)).toBe(false);
  expect(deleteDeviceV1).not.toHaveBeenCalled();
  expect(showToast).not.toHaveBeenCalled();
});
