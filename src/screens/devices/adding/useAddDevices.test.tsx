/*
 * Runs the hook for a user who isn't an owner, with the cloud calls replaced, and checks what is
 * added, edited and opened next. The helper `add` sets the station's present devices, sends a list
 * through the hook and returns the serial numbers of each add request, so an empty result means
 * that none was sent.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { DistributorAddDevice, DistributorEditDevice } from '@/api/deviceApi';
import { getFirmwareVersion } from '@/api/deviceOpsApi';
import type { DeviceRecord } from '@/api/types';
import { stationDevices } from '@/components/devices/stationDevices';
import type { PendingDeviceEntry } from '@/core/navigation/params/station';
import { navigate } from '@/core/navigation/rootNavigation';
import { store } from '@/core/store/store';
import { useAddDevices } from './useAddDevices';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // The hook goes on to the next page only while focused, so this has to be true.
  useIsFocused: () => true,
}));
jest.mock('@/api/deviceApi');
jest.mock('@/api/deviceOpsApi');
jest.mock('@/components/devices/stationDevices');
jest.mock('@/core/navigation/rootNavigation', () => ({ navigate: jest.fn() }));
jest.mock('@/core/navigation/useLeaveGuard', () => ({ useLeaveGuard: jest.fn() }));
// Returns undefined at once, so the hook passes the alert without an answer.
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('./showDevices', () => ({ showDevices: jest.fn() }));

/**
 * A name equal to the serial number counts as not given by the user.
 */
const entry = (sn: string, deviceName = sn) => ({ stationId: 'lane', sn, code: '', deviceName }) as PendingDeviceEntry;
const record = (sn: string, deviceName: string) => ({ deviceId: `id ${sn}`, sn, deviceName }) as DeviceRecord;
const inverter = 'A110250000130048';
const datalogger = 'A1L02501001000A2';
const charger = 'A1A0250000100052';

async function add(devices: PendingDeviceEntry[], present: DeviceRecord[]) {
  jest.mocked(stationDevices).mockResolvedValue(present);
  jest.mocked(DistributorAddDevice).mockResolvedValue(null);
  const { result } = renderHook(() => useAddDevices({ stationId: 'lane', from: '/distributor/station/devices' }), {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
  });
  // `add` returns nothing to wait for. The async act lets its promises and the following effect
  // finish.
  await act(async () => result.current[1](devices));
  return jest.mocked(DistributorAddDevice).mock.calls.map(([sent]) => sent.map(({ sn }) => sn));
}

// Without this, the calls of one test would be counted in the next.
beforeEach(() => jest.clearAllMocks());

// Both names are automatic ones, so the name in the record, Cellar, must win and no edit is due.
test.each([inverter, '#3'])(
  'a new datalogger joins a station that has its inverter already, which stays what it was, not "%s"',
  async (name) => {
    expect(await add([entry(inverter, name), entry(datalogger)], [record(inverter, 'Cellar')])).toEqual([[datalogger]]);
    expect(DistributorEditDevice).not.toHaveBeenCalled();
  },
);

test('a meter that the station has already gets the purpose that was chosen for it, and keeps its name', async () => {
  const meter = 'A1M0250000131142';
  // `#2` is automatic, so the edit carries the record's name along with the new purpose.
  await add([{ ...entry(meter, '#2'), meterType: 'onlineMeter' }], [record(meter, 'Grid')]);
  const purpose = { deviceId: `id ${meter}`, deviceName: 'Grid', meterType: 'onlineMeter' };
  expect(jest.mocked(DistributorEditDevice).mock.calls).toEqual([[purpose]]);
});

test('a charger that was added without a reply takes its new name, and its update is asked for', async () => {
  // Nothing is missing from the station, so no add reply can name the charger and its firmware is
  // asked for directly.
  jest.mocked(getFirmwareVersion).mockResolvedValue({ deviceFirmwareType: 'NEED_UPDATE' } as never);
  expect(await add([entry(charger, 'Garage')], [record(charger, 'Wallbox')])).toEqual([]);
  expect(DistributorEditDevice).toHaveBeenCalledWith({ deviceId: `id ${charger}`, deviceName: 'Garage' });
  expect(navigate).toHaveBeenCalledWith(
    '/screens/paramsController/firmwareUpdate',
    expect.objectContaining({ sn: charger, deviceName: 'Garage' }),
  );
});
