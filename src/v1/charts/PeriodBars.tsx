import { useMemo } from 'react';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { ChartView } from './ChartView';
import { type MeasureV1, type PeriodEntry, periodData } from './chartData';
import { HistoryChart } from './HistoryChart';

interface PeriodBarsProps {
  view: ChartView;
  measures: readonly MeasureV1[];
  /** `place` is the number of the day, month or year. */
  entries: readonly PeriodEntry[];
}

/** Bars by day, month or year. */
export function PeriodBars({ view, measures, entries }: PeriodBarsProps) {
  const { language } = useI18nFormat().i18n;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the data hold words of the language
  const data = useMemo(() => periodData(view, measures, entries), [view, measures, entries, language]);
  return <HistoryChart {...data} />;
}
