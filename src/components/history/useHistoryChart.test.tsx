import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { HistoryChartData } from '@/api/types';
import { store } from '@/core/store/store';
import type { ChartPeriod } from './toChartRecord';
import { useChartPeriod } from './useChartPeriod';
import { useHistoryChart } from './useHistoryChart';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

const reply = (...legend: string[]): HistoryChartData => ({
  legend,
  legendDesc: legend,
  unit: legend.map(() => 'kW'),
  data: legend.map(() => [{ value: 1 }]),
  xaxis: ['01'],
  xaxisDesc: ['01'],
});

it('keeps the chart until the next period has come, and begins anew with another device', async () => {
  const asked: { period: ChartPeriod; answer: (reply: HistoryChartData) => void }[] = [];
  const { result, rerender } = renderHook(
    ({ sn }: { sn: string }) => {
      const view = useChartPeriod(sn, '2025.06.10');
      const ask = (period: ChartPeriod) =>
        new Promise<HistoryChartData>((answer) => {
          asked.push({ period, answer });
        });
      return { view, chart: useHistoryChart(sn, view, ask, { energies: ['made'] }) };
    },
    {
      initialProps: { sn: 'A' },
      wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
    },
  );
  const shown = () => result.current.chart.record?.chartData.map(({ name }) => name.split(',')[0]);

  await act(async () => asked[0].answer(reply('power', 'used')));
  expect([asked[0].period, shown()]).toEqual([{ date: '2025-06-10', dateType: 'day' }, ['power', 'used']]);

  act(() => result.current.view.openTab({ currentType: 'month', currentDate: '', currentTabIndex: 1 }));
  expect([asked[1].period, shown()]).toEqual([{ date: '2025-06', dateType: 'month' }, ['power', 'used']]);
  await act(async () => asked[1].answer(reply('made', 'used')));
  expect(shown()).toEqual(['made']);
  act(() => result.current.chart.chooseSeries([{ key: 'used', header: 'used' }]));
  expect(shown()).toEqual(['used']);

  rerender({ sn: 'B' });
  expect([asked[2].period.dateType, shown()]).toEqual(['day', undefined]);
});
