import { act, renderHook } from '@testing-library/react-native';
import type { ChartView } from './ChartView';
import { useChartView } from './useChartView';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.useFakeTimers();

test.each<[ChartView, ChartView | undefined]>([
  [
    { date: '2025-06-30', tab: 0 },
    { date: '2025-07-01', tab: 0 },
  ],
  [
    { date: '2025-06', tab: 1 },
    { date: '2025-07', tab: 1 },
  ],
  [{ date: '2025-06-28', tab: 0 }, undefined],
  [{ date: '2025', tab: 2 }, undefined],
  [{ date: '', tab: 3 }, undefined],
])('in the morning a chart that was left at %j shows the present period, if it did so before', (left, next) => {
  jest.setSystemTime(new Date('2025-06-30T23:50:00'));
  const { result } = renderHook(() => useChartView());
  act(() => result.current.show(left));
  act(() => jest.advanceTimersByTime(24 * 3_600_000));
  expect(result.current).toMatchObject({ turn: next ? 1 : 0, view: next ?? left });
});
