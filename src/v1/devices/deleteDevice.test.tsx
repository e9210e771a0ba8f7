import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { showToast } from '@/core/toast/Toast';
import { deleteDeviceV1, getDeviceListByStationId, queryMonitorDeviceList } from '../api/device';
import { ask } from '../kit/questions';
import { deleteDevice } from './deleteDevice';

jest.mock('@/core/toast/Toast', () => ({ showToast: jest.fn() }));
jest.mock('../api/device', () => ({
  deleteDeviceV1: jest.fn(),
  getDeviceListByStationId: jest.fn(),
  queryMonitorDeviceList: jest.fn(),
}));
jest.mock('../kit/questions', () => ({ ask: jest.fn() }));

const master = { id: '1900000000000000101', deviceSn: 'A110240000330045', masterOrSlave: 2, stationId: '7' };

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(getDeviceListByStationId).mockResolvedValue([]);
  // Somebody who says yes.
  jest.mocked(ask).mockImplementation(async ({ work }) => {
    const outcome = await Promise.allSettled([work?.()]);
    return outcome[0].status === 'fulfilled';
  });
});

const question = () => {
  const { text } = jest.mocked(ask).mock.lastCall![0];
  render(text as ReactElement);
  return screen.getByText(/^Device name/);
};

test('a master goes with its own slaves alone, all of them named', async () => {
  const devices = [master.id, null, '5', master.id].map((parentId, place) => ({ id: String(place), parentId }));
  jest.mocked(queryMonitorDeviceList).mockResolvedValue(devices);
  const barn = { id: '3', deviceSn: 'A110240000330046', deviceName: 'Barn' };
  jest.mocked(getDeviceListByStationId).mockResolvedValue([master, barn]);
  expect(await deleteDevice(master)).toBe(true);
  expect(deleteDeviceV1).toHaveBeenCalledWith([master.id, '0', '3']);
  expect(question()).toHaveTextContent(/A110240000330045.*Barn · A110240000330046$/);

  await deleteDevice({ ...master, masterOrSlave: 1 });
  expect(deleteDeviceV1).toHaveBeenLastCalledWith([master.id]);
});

test('nothing is deleted, nor told as deleted, while its slaves are not known', async () => {
  jest.mocked(queryMonitorDeviceList).mockRejectedValue(new Error('Busy'));
  expect(await deleteDevice(master)).toBe(false);
  expect(deleteDeviceV1).not.toHaveBeenCalled();
  expect(showToast).not.toHaveBeenCalled();
});

test('a device whose deletion got no answer is deleted once its station lists it no more', async () => {
  const device = { id: '9', deviceSn: 'A110240000330049', stationId: '7' };
  const refusal = { code: '500', msg: 'There is no such device' };
  const listed = jest.mocked(getDeviceListByStationId);
  listed.mockResolvedValue([device]);
  const remove = jest.mocked(deleteDeviceV1);
  remove.mockRejectedValueOnce(refusal).mockRejectedValueOnce(new Error('No answer')).mockRejectedValue(refusal);

  expect([await deleteDevice(device), await deleteDevice(device)]).toEqual([false, false]);
  listed.mockResolvedValue([]);
  expect(await deleteDevice(device)).toBe(true);
  // Nobody has lost an answer since: a refusal is one.
  expect(await deleteDevice(device)).toBe(false);

  // On a dead line nobody waits for long to hear that it is not known.
  remove.mockRejectedValue(new Error('No answer'));
  listed.mockReturnValue(new Promise(() => {}));
  jest.useFakeTimers();
  const outcome = deleteDevice(device);
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();
  expect(await outcome).toBe(false);
});
