import { useMemo } from 'react';
import { chartOption } from '@/components/charts/chartOption';
import { scaled } from '@/components/charts/scaled';
import { WebViewChart } from '@/components/charts/WebViewChart';
import type { ChartData } from './chartData';

export const chartHeight = scaled(300);

/** Series against an axis for each of their units. */
export function HistoryChart({ series, labels, labelInterval }: ChartData) {
  const option = useMemo(() => {
    // Without an axis nothing can be drawn.
    const units = series.length ? [...new Set(series.map(({ unit }) => unit))] : [''];
    return chartOption({
      series,
      labels,
      labelInterval,
      axes: units.map((name) => ({ name, isShown: true })),
      grid: { top: 50, right: units.length > 1 ? 40 : 10, bottom: 20, left: 40 },
      leastInView: 2,
      signText: 'afterUnit',
    });
  }, [series, labels, labelInterval]);
  return <WebViewChart option={option} chartHeight={chartHeight} />;
}
