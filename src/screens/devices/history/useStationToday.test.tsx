import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { StationDetail } from '@/api/stationApi';
import { rememberStationZone } from '@/core/session/stationToday';
import { store } from '@/core/store/store';
import { useStationToday } from './useStationToday';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/api/stationApi');

test('a station that was not seen yet is asked what day it is there, whatever the phone says', async () => {
  jest.useFakeTimers({ now: new Date('2027-06-09T12:00:00Z') });
  rememberStationZone('lane', 'UTC+02:00');
  let answer = (_: { stationDate: string }) => {};
  jest.mocked(StationDetail).mockReturnValue(new Promise((resolve) => (answer = resolve as typeof answer)));
  const { result } = renderHook(() => useStationToday('lane'), {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
  });
  expect(result.current).toBe('');
  await act(async () => answer({ stationDate: '2027.06.10' }));
  expect(result.current).toBe('2027-06-10');
});
