import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { getKXVCheck } from '@/api/stationApi';
import { simpleActions } from '@/core/store/slices/appSlice';
import { store } from '@/core/store/store';
import { FirmwarePrompt } from './FirmwarePrompt';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
}));
jest.mock('@/core/navigation/rootNavigation', () => ({ navigate: jest.fn() }));
jest.mock('@/api/stationApi', () => ({ getKXVCheck: jest.fn(async () => ({ deviceList: [{ deviceSn: 'A' }] })) }));

test.each([
  ['ORDINARY', 1],
  ['OWNER', 1],
  ['VISITOR', 0],
  ['DEMO', 0],
])('%s is led to the upgrade of a station only if he may order it', async (roleType, count) => {
  jest.mocked(getKXVCheck).mockClear();
  store.dispatch(simpleActions.setAppUserInfo({ roleType }));
  render(
    <Provider store={store}>
      <FirmwarePrompt stationId="s1" routeName="owner/device" />
    </Provider>,
  );
  await act(async () => {});
  expect(screen.queryAllByRole('button', { name: 'OK' })).toHaveLength(count);
});

test('whoever returns from the update gets to the page, and is told again at the next visit', async () => {
  jest.mocked(getKXVCheck).mockClear();
  store.dispatch(simpleActions.setAppUserInfo({ roleType: 'ORDINARY' }));
  const page = () => (
    <Provider store={store}>
      <FirmwarePrompt stationId="s1" routeName="/distributor/station/devices" onEveryVisit />
    </Provider>
  );
  const { rerender } = render(page());
  const visit = async () => {
    for (mockIsFocused of [false, true]) await act(async () => rerender(page()));
    return screen.queryAllByRole('button', { name: 'OK' }).length;
  };
  expect(await visit()).toBe(1);
  fireEvent.press(screen.getByRole('button', { name: 'OK' }));
  expect([await visit(), await visit()]).toEqual([0, 1]);
  // Each time the cloud is asked.
  expect(getKXVCheck).toHaveBeenCalledTimes(4);
});
