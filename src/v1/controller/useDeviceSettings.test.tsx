import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/core/store/store';
import { getSettingConfigData } from '../api/deviceSetting';
import { sendSettings } from './sendSettings';
import type { SettingConfigItem } from './types';
import { useDeviceSettings } from './useDeviceSettings';

const mockItem: SettingConfigItem = { settingCode: 'limit', settingValueType: 'int', settable: true };
jest.mock('../api/deviceSetting', () => ({ getSettingConfigData: jest.fn() }));
jest.mock('./sendSettings', () => ({ sendSettings: jest.fn() }));
jest.mock('./useCatalogue', () => ({
  useCatalogue: () => ({ state: 'value', value: { settingMap: { limit: mockItem } }, reload: async () => {} }),
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.useFakeTimers();

const Stored = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

test('what a slow device takes only after the user was told that it is not confirmed shows itself', async () => {
  const road = { deviceInfo: { id: 'a', deviceSn: 'A' } };
  const { result } = renderHook(() => useDeviceSettings(road, { codes: ['limit'] }), { wrapper: Stored });
  const held = jest.mocked(getSettingConfigData).mockResolvedValue({ limit: 20 });
  await pass(0);
  jest.mocked(sendSettings).mockResolvedValue({ isAllSuccess: false, failedKeyList: ['limit'] });
  await act(async () => void (await result.current.send([{ ...mockItem, value: '30' }])));
  await pass(0);
  expect(result.current.rowOf('limit')?.value).toBe('20');

  held.mockResolvedValue({ limit: 30 });
  await pass(10_000);
  expect(result.current.rowOf('limit')?.value).toBe('30');

  // It isn't asked for ever.
  await pass(60_000);
  held.mockClear();
  await pass(60_000);
  expect(held).not.toHaveBeenCalled();
});
