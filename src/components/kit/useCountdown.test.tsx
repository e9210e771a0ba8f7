import { act, renderHook } from '@testing-library/react-native';
import { useCountdown } from './useCountdown';

test.each([
  ['goes on', 0, 59],
  ['has rested for long', 300_000, 0],
  ['was set back', -600_000, 0],
])('the seconds left while the clock %s', (_, step, expected) => {
  jest.useFakeTimers();
  const { result } = renderHook(() => useCountdown(true, 60));
  jest.setSystemTime(Date.now() + step);
  act(() => jest.advanceTimersByTime(1000));
  expect(result.current).toBe(expected);
  jest.useRealTimers();
});
