import { editDevice, getDeviceListByStationId } from '../api/device';
import { addStation, getBaseStationList, updateStationInfo } from '../api/station';
import { createStation, forgetUnanswered, hasArrived, sendDevices } from './sentOnce';

jest.mock('../api/device', () => ({ editDevice: jest.fn(), getDeviceListByStationId: jest.fn() }));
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

  test.each([
    ['', undefined],
    ['olivia@example.com', ''],
  ])('made for "%s" and found again, it takes the empty e-mail as %j', async (email, taken) => {
    jest.mocked(getBaseStationList).mockResolvedValueOnce(exists()).mockRejectedValueOnce(noAnswer);
    jest.mocked(addStation).mockRejectedValue(noAnswer);
    await expect(createStation({ name: 'Hill', email }, user)).rejects.toBe(noAnswer);
    jest.mocked(getBaseStationList).mockResolvedValue(exists('new'));
    await createStation({ name: 'Hill', email: '' }, user);
    expect(jest.mocked(updateStationInfo).mock.lastCall?.[0].email).toBe(taken);
  });
});

test('a new station tells each field of its form, also the empty ones', async () => {
  jest.mocked(getBaseStationList).mockResolvedValue(exists());
  jest.mocked(addStation).mockResolvedValue('new');
  await createStation(
    { name: 'Hill', approximateAddress: 'Oslo', powerstationType: 1, componentCapacity: '6.6' },
    user,
  );
  expect(addStation).toHaveBeenCalledWith(
    expect.objectContaining({
      ...{
        stationName: 'Hill',
        detailAddress: '',
        stationType: '',
        stationTypeId: 1,
        capacity: '6.6',
        componentNum: '',
      },
      ...{ name: 'Hill', address: '', approximateAddress: 'Oslo', powerstationType: 1, componentCapacity: '6.6' },
      ...{ totalNumberOfComponents: '', powerStationPhotos: '', email: '', distributorCode: '', userId: 'u1' },
    }),
  );
});

test('a station that was refused is sent again, whoever has its name meanwhile', async () => {
  jest.mocked(getBaseStationList).mockResolvedValueOnce(exists()).mockResolvedValue(exists('another'));
  jest.mocked(addStation).mockRejectedValueOnce(refusal).mockResolvedValue('new');
  await expect(createStation({ name: 'Hill' }, user)).rejects.toBe(refusal);
  expect(await createStation({ name: 'Hill' }, user)).toBe('new');
  expect(updateStationInfo).not.toHaveBeenCalled();
});

test('a station is sent once it is known who has its name, or at the second try', async () => {
  jest.mocked(getBaseStationList).mockRejectedValue(noAnswer);
  jest.mocked(addStation).mockResolvedValue('new');
  await expect(createStation({ name: 'Hill' }, user)).rejects.toBe(noAnswer);
  expect(addStation).not.toHaveBeenCalled();
  expect(await createStation({ name: 'Hill' }, user)).toBe('new');
});

test('a station is made although nobody can tell who has its name, and is then never taken for another one', async () => {
  const similar = { ...exists('old'), totalPageCount: 60 };
  jest.mocked(getBaseStationList).mockRejectedValueOnce(refusal).mockResolvedValue(similar);
  jest.mocked(addStation).mockResolvedValueOnce('new').mockRejectedValue(noAnswer);
  expect(await createStation({ name: 'Hill' }, user)).toBe('new');
  await expect(createStation({ name: 'Hill' }, user)).rejects.toBe(noAnswer);
  await expect(createStation({ name: 'Hill' }, user)).rejects.toBe(noAnswer);
  expect(getBaseStationList).toHaveBeenCalledTimes(3);
  expect(updateStationInfo).not.toHaveBeenCalled();
});

describe('devices whose answer was lost', () => {
  const meter = 'A1M0250000131142';
  const [roof, barn, grid] = ['A1', 'A2', meter].map((deviceSn) => ({
    deviceSn,
    deviceName: 'Old',
    installPosition: 1,
  }));
  const listed = (...devices: (typeof roof)[]) => devices.map((device) => ({ ...device, id: `id-${device.deviceSn}` }));
  const send = jest.fn();
  const bind = (...devices: (typeof roof)[]) => sendDevices(devices, 's1', send);

  beforeEach(async () => {
    send.mockRejectedValueOnce(noAnswer).mockResolvedValue(null);
    jest.mocked(getDeviceListByStationId).mockRejectedValueOnce(noAnswer);
    await expect(bind(roof, grid)).rejects.toBe(noAnswer);
    jest.mocked(getDeviceListByStationId).mockResolvedValue(listed(roof, grid));
  });

  test('are not sent again, but others with them are', async () => {
    await bind(roof, barn, grid);
    expect(send.mock.calls).toEqual([[['A1', meter]], [['A2']]]);
    expect(editDevice).not.toHaveBeenCalled();
  });

  test('take what has been changed since', async () => {
    await bind({ ...roof, deviceName: 'New' }, { ...grid, installPosition: 2 });
    expect(jest.mocked(editDevice).mock.calls).toEqual([
      [{ id: 'id-A1', deviceName: 'New' }],
      [{ id: `id-${meter}`, deviceName: 'Old', installPosition: 2 }],
    ]);
    expect(send).toHaveBeenCalledTimes(1);
  });

  test('are like all others once they are known to have arrived', async () => {
    expect(await hasArrived('A1')).toBe(true);
    await bind(roof, grid);
    expect(await hasArrived('A1')).toBe(false);
  });
});

test('devices that were refused are sent again', async () => {
  const send = jest.fn().mockRejectedValueOnce(refusal);
  const bind = () => sendDevices([{ deviceSn: 'A1', deviceName: 'Roof' }], 's1', send);
  await expect(bind()).rejects.toBe(refusal);
  await bind();
  expect(send).toHaveBeenCalledTimes(2);
  expect(getDeviceListByStationId).not.toHaveBeenCalled();
});
