import { getDeviceListByStationId } from '../api/device';
import { addStation, getBaseStationList, updateStationInfo } from '../api/station';
import { createStation, forgetUnanswered, sendDevices } from './sentOnce';

jest.mock('../api/device', () => ({ getDeviceListByStationId: jest.fn() }));
jest.mock('../api/station', () => ({
  addStation: jest.fn(),
  getBaseStationList: jest.fn(),
  updateStationInfo: jest.fn(),
}));

const user = { id: 'u1' };
const noAnswer = new Error('No network');
const refusal = { code: '500', msg: 'Not now' };
const exists = (...ids: string[]) => ({ content: ids.map((id) => ({ id, name: 'Hill' })), totalPageCount: 1 });

beforeEach(() => {
  jest.resetAllMocks();
  forgetUnanswered();
});

describe('a station whose answer was lost', () => {
  test('is found by its name among those that were there before', async () => {
    jest.mocked(getBaseStationList).mockResolvedValueOnce(exists('old')).mockResolvedValue(exists('new', 'old'));
    jest.mocked(addStation).mockRejectedValue(noAnswer);
    expect(await createStation({ name: 'Hill' }, user)).toBe('new');
  });

  test('is not created again, but takes what has been changed since', async () => {
    jest.mocked(getBaseStationList).mockResolvedValueOnce(exists()).mockRejectedValueOnce(noAnswer);
    jest.mocked(addStation).mockRejectedValue(noAnswer);
    await expect(createStation({ name: 'Hill' }, user)).rejects.toBe(noAnswer);

    jest.mocked(getBaseStationList).mockResolvedValue(exists('new'));
    expect(await createStation({ name: 'Hill 7' }, user)).toBe('new');
    expect(addStation).toHaveBeenCalledTimes(1);
    expect(updateStationInfo).toHaveBeenCalledWith(expect.objectContaining({ id: 'new', name: 'Hill 7' }));
  });
});

test('a station that was refused is sent again, whoever has its name meanwhile', async () => {
  jest.mocked(getBaseStationList).mockResolvedValueOnce(exists()).mockResolvedValue(exists('another'));
  jest.mocked(addStation).mockRejectedValueOnce(refusal).mockResolvedValue('new');
  await expect(createStation({ name: 'Hill' }, user)).rejects.toBe(refusal);
  expect(await createStation({ name: 'Hill' }, user)).toBe('new');
  expect(updateStationInfo).not.toHaveBeenCalled();
});

test('devices are sent once when their answer was lost, and again when they were refused', async () => {
  const send = jest.fn().mockRejectedValueOnce(refusal).mockRejectedValue(noAnswer);
  const bind = () => sendDevices(['A1'], 's1', send);
  await expect(bind()).rejects.toBe(refusal);
  jest.mocked(getDeviceListByStationId).mockRejectedValueOnce(noAnswer);
  await expect(bind()).rejects.toBe(noAnswer);
  jest.mocked(getDeviceListByStationId).mockResolvedValue([{ id: 'd1', deviceSn: 'A1' }]);
  await bind();
  expect(send).toHaveBeenCalledTimes(2);
});
