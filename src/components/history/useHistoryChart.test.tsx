/*
 * Runs the history hooks to see how long an old chart stays in view, which choices survive, which
 * time zone is remembered and how the user's own parameters are ordered. Where the moment between
 * a request and its answer matters, the test settles the promises itself. Requests are addressed
 * by their place in a list, so one request more or fewer would shift all later steps.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { HistoryChartData } from '@/api/types';
import { rememberStationZone, stationToday } from '@/core/session/stationToday';
import { store } from '@/core/store/store';
import type { ChartPeriod } from './toChartRecord';
import { useChartPeriod } from './useChartPeriod';
import { useHistoryChart } from './useHistoryChart';

// No navigation container is rendered here, so the screen counts as focused throughout.
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

/**
 * Keys double as labels, so expected names can be read off the legend.
 */
const reply = (...legend: string[]): HistoryChartData => ({
  legend,
  legendDesc: legend,
  unit: legend.map(() => 'kW'),
  data: legend.map(() => [{ value: 1 }]),
  xaxis: ['01'],
  xaxisDesc: ['01'],
});

const Stored = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

it('keeps the chart until the next period has come, and begins anew with another device', async () => {
  const asked: { period: ChartPeriod; answer: (reply: HistoryChartData) => void; fail: () => void }[] = [];
  const { result, rerender } = renderHook(
    ({ sn }: { sn: string }) => {
      const view = useChartPeriod(sn, '2025.06.10');
      const ask = (period: ChartPeriod) =>
        new Promise<HistoryChartData>((answer, fail) => {
          asked.push({ period, answer, fail });
        });
      return { view, chart: useHistoryChart(sn, view, ask, { energies: ['made'] }) };
    },
    {
      initialProps: { sn: 'A' },
      wrapper: Stored,
    },
  );
  const shown = () => result.current.chart.record?.chartData.map(({ name }) => name.split(',')[0]);

  await act(async () => asked[0].answer(reply('power', 'used')));
  expect([asked[0].period, shown()]).toEqual([{ date: '2025-06-10', dateType: 'day' }, ['power', 'used']]);

  act(() => result.current.view.openTab({ currentType: 'month', currentDate: '', currentTabIndex: 1 }));
  // The month has been asked for, but its answer is still out, so the day's chart remains.
  expect([asked[1].period, shown()]).toEqual([{ date: '2025-06', dateType: 'month' }, ['power', 'used']]);
  await act(async () => asked[1].answer(reply('made', 'used')));
  // Only "made" is among the energies, so "used" is left out until the user chooses it.
  expect(shown()).toEqual(['made']);
  act(() => result.current.chart.chooseSeries([{ key: 'used', header: 'used' }]));
  expect(shown()).toEqual(['used']);

  // A period that doesn't come has no chart, and leaves the choice.
  const choice = () => result.current.chart.chosen.map(({ key }) => key);
  act(() => result.current.view.openDate({ currentType: 'month', currentDate: '2025-05', currentTabIndex: 1 }));
  expect([shown(), choice()]).toEqual([['used'], ['used']]);
  await act(async () => asked[2].fail());
  // Once loading has failed, the record is withheld, while the choice still comes from the last
  // view that was kept.
  expect([shown(), choice()]).toEqual([undefined, ['used']]);

  rerender({ sn: 'B' });
  // The chosen month and series belong to key A. With B the period falls back to today, and the
  // old chart goes at once instead of waiting for the answer.
  expect([asked[3].period.dateType, shown(), choice()]).toEqual(['day', undefined, []]);
});

it('takes the zone of today alone, since a summer day has another one', async () => {
  const ask = async () => ({ ...reply('power'), utcArr: ['UTC+02:00'] });
  const look = async (date: string) => {
    renderHook(
      () =>
        useHistoryChart('A', { period: { date, dateType: 'day' }, today: '2025-11-10' }, ask, { stationId: 'lane' }),
      {
        wrapper: Stored,
      },
    );
    await act(async () => {});
  };
  // This moment is 23:30 on the 9th at UTC+01:00 but 00:30 on the 10th at UTC+02:00, so the
  // station's day reveals which zone is remembered.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2025-11-09T22:30Z'));
  rememberStationZone('lane', 'UTC+01:00');
  // A July day is not today, so the +02:00 of its reply is ignored.
  await look('2025-07-01');
  expect(stationToday('lane')).toBe('2025-11-09');
  await look('2025-11-10');
  expect(stationToday('lane')).toBe('2025-11-10');
  clock.mockRestore();
});

it('shows parameters in the order of the user, the earlier ones until the new ones have come', async () => {
  const answers: ((reply: HistoryChartData) => void)[] = [];
  const ask = () => new Promise<HistoryChartData>((answer) => answers.push(answer));
  const { result, rerender } = renderHook(
    ({ parameters }: { parameters: string[] }) =>
      useHistoryChart('A', { period: { date: '2025-06-10', dateType: 'day' }, today: '2025-06-10' }, ask, {
        parameters,
      }),
    { initialProps: { parameters: ['heat', 'PpvInput', 'gone'] }, wrapper: Stored },
  );
  const shown = () => result.current.record?.chartData.map(({ name, color }) => [name, color]);
  // The reply has these two the other way round and lacks "gone", which is dropped. Colours are
  // null because own parameters are coloured by place.
  const own = [
    ['heat,kW,,', null],
    ['PpvInput,kW,,', null],
  ];

  await act(async () => answers[0](reply('PpvInput', 'heat')));
  expect(shown()).toEqual(own);
  rerender({ parameters: ['PmeterTotal'] });
  // The parameters are part of the fetch key, so new ones cause a second request while the earlier
  // chart stays.
  expect([answers.length, shown()]).toEqual([2, own]);
  await act(async () => answers[1](reply('PmeterTotal')));
  // PmeterTotal normally tells import from export; in the user's own mix those parts stay empty.
  expect(shown()).toEqual([['PmeterTotal,kW,,', null]]);
});
