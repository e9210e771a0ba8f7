import { act, renderHook } from '@testing-library/react-native';
import { readJoining } from '@/device/link/readJoining';
import { useNetworkProgress } from './useNetworkProgress';

jest.mock('@/device/link/readJoining', () => ({ readJoining: jest.fn() }));
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));

beforeEach(() => {
  mockIsFocused = true;
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test.each([
  [true, 'done'],
  [false, 'failed'],
])('a device that joins the network: %p ends as %s', async (joins, end) => {
  jest.mocked(readJoining).mockResolvedValue(joins);
  const { result } = renderHook(() => useNetworkProgress({ device: {} }, false));
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(result.current).toBe(end);
});

test.each([
  ['a device that falls silent has failed, until it tells that it has joined', true, 'joined'],
  ['whoever has gone on since is not led away by a late success', false, 'failed'],
])('%s', async (_, isFocused, end) => {
  let tell = (_joins: boolean) => {};
  jest.mocked(readJoining).mockImplementation(
    (_field, signal) =>
      new Promise((resolve, reject) => {
        tell = resolve;
        signal.addEventListener('abort', reject);
      }),
  );
  const { result, rerender } = renderHook(() => useNetworkProgress({ device: {} }, false));
  await act(() => jest.advanceTimersByTimeAsync(32_999));
  expect(result.current).toBe('joining');
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(result.current).toBe('failed');
  mockIsFocused = isFocused;
  rerender({});
  await act(async () => tell(true));
  expect(result.current).toBe(end);
});
