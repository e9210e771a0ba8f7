import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { openUdp } from '@/platform/udp';
import { useModuleSearch } from './useModuleSearch';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/platform/network', () => ({
  subscribe(tell: (state: { isWifi: boolean }) => void) {
    tell({ isWifi: true });
    return () => {};
  },
}));
jest.mock('@/platform/udp', () => ({ openUdp: jest.fn(async () => ({ close() {}, send() {} })) }));
jest.mock('@/device/link/TcpClient', () => ({ closeTcp: jest.fn() }));

test('the search begins anew once an iPhone has asked about the local network', async () => {
  const listeners: ((state: AppStateStatus) => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.push(listener);
    return { remove() {} } as never;
  });
  renderHook(useModuleSearch);
  await act(async () => {});
  await act(async () => {
    for (const state of ['inactive', 'active'] as const) for (const tell of listeners) tell(state);
  });
  expect(openUdp).toHaveBeenCalledTimes(2);
});
