import { act, renderHook } from '@testing-library/react-native';
import { navigate } from '@/core/navigation/rootNavigation';
import { readThroughCloud } from '@/device/link/cloudRelay';
import type { RelayBody } from '@/device/link/relayBody';
import type { StationDeviceItem } from './stationDeviceItem';
import { useRemoteSettings } from './useRemoteSettings';

let mockFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockFocused }));
jest.mock('@/core/navigation/rootNavigation', () => ({ navigate: jest.fn() }));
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

async function open(device: StationDeviceItem, body: RelayBody | null, leave = false) {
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
