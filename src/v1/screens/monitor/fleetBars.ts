import { wholeList } from '@/api/wholeList';
import type { OverviewCurveV1 } from '@/v1/api/overview';
import type { MeasureV1, PeriodEntry } from '@/v1/charts/chartData';

/** The server's reply for a chart: the first measure as bars, others as lines before them. Nothing was made where it says 0. */
export function fleetBars(reply: OverviewCurveV1 | null): { measures: MeasureV1[]; entries: PeriodEntry[] } {
  const { config, curve } = reply ?? {};
  return {
    measures: wholeList(config).map((measure, place) => ({ ...measure, type: place ? 'line' : 'bar' })),
    entries: (curve ?? []).map(({ date, ...values }) => ({
      ...Object.fromEntries(Object.entries(values).map(([key, value]) => [key, Number(value) || null])),
      place: Number(date),
    })),
  };
}
