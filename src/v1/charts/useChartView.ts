import { useState } from 'react';
import { useRegularRefresh } from '@/core/fetch/useRegularRefresh';
import { type ChartView, presentView } from './ChartView';

/**
 * The period that a chart shows, today at first. Once it was the present one and no longer is, today is shown again:
 * nobody finds yesterday's chart in the morning. `turn` counts that: it is the key of the `DatePickerSelect`.
 */
export function useChartView() {
  const begin = (turn: number) => ({ turn, view: presentView(0), chosenOn: presentView(0).date });
  const [{ turn, view, chosenOn }, set] = useState(() => begin(0));
  useRegularRefresh(() => {
    const wasPresent = !!view.date && chosenOn.startsWith(view.date);
    if (wasPresent && !presentView(0).date.startsWith(view.date)) set(begin(turn + 1));
  });
  return { view, turn, show: (next: ChartView) => set({ turn, view: next, chosenOn: presentView(0).date }) };
}
