import { act, renderHook } from '@testing-library/react-native';
import { useChartView } from './useChartView';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.useFakeTimers();

test('a chart that was left at today shows the new day in the morning, one of an earlier day stays', () => {
  jest.setSystemTime(new Date('2025-06-30T23:50:00'));
  const { result } = renderHook(() => useChartView());
  const nextDay = () => act(() => jest.advanceTimersByTime(24 * 3_600_000));
  nextDay();
  expect(result.current).toMatchObject({ turn: 1, view: { date: '2025-07-01', tab: 0 } });

  for (const [view, turn] of [
    [{ date: '2025-06-28', tab: 0 }, 1],
    [{ date: '2025-07', tab: 1 }, 1],
    [{ date: '', tab: 3 }, 1],
  ] as const) {
    act(() => result.current.show(view));
    nextDay();
    expect(result.current).toMatchObject({ turn, view });
  }
});
