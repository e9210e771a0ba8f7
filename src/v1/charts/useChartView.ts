import { useState } from 'react';
import { useToday } from '@/core/fetch/useToday';
import { type ChartView, presentView } from './ChartView';

/**
 * The period that a chart shows, today at first. When the present day, month or year has ended, the next one is shown:
 * nobody finds yesterday's chart in the morning. `turn` counts that: it is the key of the `DatePickerSelect`.
 */
export function useChartView() {
  const today = useToday();
  const [{ turn, view, chosenOn }, set] = useState({ turn: 0, view: presentView(0), chosenOn: today });
  const isOver = chosenOn.startsWith(view.date) && !today.startsWith(view.date);
  if (isOver) set({ turn: turn + 1, view: presentView(view.tab), chosenOn: today });
  return { view, turn, show: (next: ChartView) => set({ turn, view: next, chosenOn: today }) };
}
