import { useMemo } from 'react';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { type DayPoint, dayData, type MeasureV1, type MeasuringDevice } from './chartData';
import { HistoryChart } from './HistoryChart';

interface DayCurveProps {
  /** "2025-06-10" */
  date: string;
  measures: readonly MeasureV1[];
  /** `time` in milliseconds. */
  points: readonly DayPoint[];
  /** What measured them: it decides what the sign of a power means. */
  device?: MeasuringDevice;
}

/** Lines over one day. */
export function DayCurve({ date, measures, points, device }: DayCurveProps) {
  const { language } = useI18nFormat().i18n;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the data hold words of the language
  const data = useMemo(() => dayData(date, measures, points, device), [date, measures, points, device, language]);
  return <HistoryChart {...data} />;
}
