import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { getKXVCheck } from '@/api/stationApi';
import { simpleActions } from '@/core/store/slices/appSlice';
import { store } from '@/core/store/store';
import { FirmwarePrompt } from './FirmwarePrompt';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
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
