import { act, renderHook } from '@testing-library/react-native';
import type { DeviceRecord } from '@/api/types';
import { navigate } from '@/core/navigation/rootNavigation';
import { readThroughCloud } from '@/device/link/cloudRelay';
import type { RelayBody } from '@/device/settings/relayBody';
import type { StationDeviceItem } from './stationDeviceItem';
import { stationDevices } from './stationDevices';
import { useRemoteSettings } from './useRemoteSettings';

let mockFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockFocused }));
jest.mock('@/core/navigation/rootNavigation', () => ({ navigate: jest.fn() }));
jest.mock('./stationDevices', () => ({ stationDevices: jest.fn() }));
jest.mock('@/device/link/cloudRelay', () => ({ readThroughCloud: jest.fn() }));

const inverter: StationDeviceItem = {
  id: '1',
  deviceId: '1',
  name: 'Roof',
  deviceName: 'Roof',
  status: 'NORMAL',
  deviceType: 'GRID_INVERTER',
  sn: 'A100240000312045',
  ratedPower: 10,
};
const generator = { ...inverter, deviceType: 'DIESEL_GENERATOR', accessMethod: 'GEN' };
const register = { '10000': '41313030' };

async function open(
  device: Parameters<ReturnType<typeof useRemoteSettings>['open']>[0],
  body: RelayBody | null,
  leave = false,
) {
  mockFocused = true;
  jest.mocked(navigate).mockClear();
  let answer: (body: RelayBody | null) => void = () => {};
  jest.mocked(readThroughCloud).mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const { result, rerender } = renderHook(useRemoteSettings);
  await act(async () => void result.current.open(device));
  mockFocused = !leave;
  rerender({});
  await act(async () => answer(body));
  const [[route] = []] = jest.mocked(navigate).mock.calls;
  return { route, isSilent: result.current.isSilent };
}

test('the parameters of a device open once it has answered, unless the user has left', async () => {
  expect(await open(inverter, register)).toEqual({ route: '/screens/paramsController/index', isSilent: false });
  expect(navigate).toHaveBeenCalledWith(
    expect.anything(),
    expect.objectContaining({ sn: inverter.sn, ratedPower: 10 }),
  );
  expect(await open(generator, register)).toEqual({ route: '/screens/paramsController/diesel', isSilent: false });
  expect(await open(inverter, {})).toEqual({ route: undefined, isSilent: true });
  expect(await open(inverter, null)).toEqual({ route: undefined, isSilent: true });
  expect(await open(inverter, register, true)).toEqual({ route: undefined, isSilent: false });
});

test('whoever comes from an alarm gets the state and the rated power that the station tells of the device', async () => {
  const { sn, deviceType, name } = inverter;
  const fromAlarm = { sn, deviceType, name, stationId: 'lane' };
  const params = () => jest.mocked(navigate).mock.calls[0]?.[1];

  jest.mocked(stationDevices).mockResolvedValue([{ ...inverter, status: 'OFFLINE', ratedPower: 8 } as DeviceRecord]);
  await open(fromAlarm, register);
  expect(params()).toMatchObject({ sn, ratedPower: 8, status: 'OFFLINE' });

  // Without them a limit in kW would be written on a wrong scale.
  jest.mocked(stationDevices).mockRejectedValue(new Error('disturbed'));
  expect(await open(fromAlarm, register)).toEqual({ route: undefined, isSilent: false });
});
