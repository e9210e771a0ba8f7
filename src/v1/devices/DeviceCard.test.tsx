import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { navigate } from '@/core/navigation/rootNavigation';
import { store } from '@/core/store/store';
import { get } from '../api/request';
import { ask, tell } from '../kit/questions';
import { DeviceCard } from './DeviceCard';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/core/navigation/rootNavigation', () => ({ navigate: jest.fn() }));
jest.mock('../api/request', () => ({ get: jest.fn(async () => true), post: jest.fn() }));
jest.mock('../kit/questions', () => ({ ask: jest.fn(), tell: jest.fn() }));

const device = { id: '7', deviceSn: 'A110240000330045', deviceName: 'Stable', deviceType: 2, soc: 80 };

async function show(roleId: string, isFull: boolean, isShared = false, more = {}) {
  store.dispatch({ type: 'app/updateState', payload: { resetToV1: isFull } });
  store.dispatch({ type: 'commonV1/updateState', payload: { userInfo: { roleId, noLongerRemind: true } } });
  render(
    <Provider store={store}>
      <DeviceCard device={{ ...device, ...more }} isShared={isShared} open={jest.fn()} onGone={jest.fn()} />
    </Provider>,
  );
  await act(async () => {});
  return ['Edit device', 'Parameters', 'Delete device'].filter((name) =>
    screen.queryByLabelText(`${name}: ${device.deviceName} · ${device.deviceSn}`),
  );
}

beforeEach(() => jest.clearAllMocks());

test.each([
  ['an owner in full mode', '301', true, false, ['Edit device', 'Parameters', 'Delete device']],
  ['an owner', '301', false, false, ['Parameters']],
  ['whom the station is shared with', '301', true, true, []],
  ['a visitor', '203', false, false, []],
])('offered to %s', async (_, roleId, isFull, isShared, names) => {
  expect(await show(roleId, isFull, isShared)).toEqual(names);
  expect(get).toHaveBeenCalledTimes(names.includes('Parameters') ? 1 : 0);
});

test('an operator may edit, but not delete', async () => {
  await show('202', true);
  fireEvent.press(screen.getByLabelText(/^Delete device/));
  expect(tell).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByLabelText(/^Edit device/));
  expect(navigate).toHaveBeenCalledWith('/pages/station/edit/editDevice', { deviceInfo: device });
});

test('who presses again while it is asked what goes with a master is asked once', async () => {
  jest.mocked(get).mockResolvedValue([]);
  await show('301', true, false, { masterOrSlave: 2, stationId: '7' });
  for (const _ of [1, 2]) fireEvent.press(screen.getByLabelText(/^Delete device/));
  await act(async () => {});
  expect(ask).toHaveBeenCalledTimes(1);
});
