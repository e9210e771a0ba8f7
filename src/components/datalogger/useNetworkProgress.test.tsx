import { act, renderHook } from '@testing-library/react-native';
import { readJoining } from '@/device/link/readJoining';
import { useNetworkProgress } from './useNetworkProgress';

jest.mock('@/device/link/readJoining', () => ({ readJoining: jest.fn() }));

beforeEach(() => jest.useFakeTimers());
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

test('a device that falls silent has failed, until it tells that it has joined', async () => {
  let tell = (_joins: boolean) => {};
  jest.mocked(readJoining).mockReturnValue(
    new Promise((resolve) => {
      tell = resolve;
    }),
  );
  const { result } = renderHook(() => useNetworkProgress({ device: {} }, false));
  await act(() => jest.advanceTimersByTimeAsync(32_999));
  expect(result.current).toBe('joining');
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(result.current).toBe('failed');
  await act(async () => tell(true));
  expect(result.current).toBe('joined');
});
