import { useLayoutEffect, useRef, useState } from 'react';
import type { ViewStyle } from 'react-native';
import { createLog } from '@/platform/log';
import { APP, type ChartHandle } from './APP';
import type { ChartOption } from './drawing/Drawing';
import { labelIntervalAt } from './labelIntervalAt';
import { scaled } from './scaled';

interface WebViewChartProps {
  option: ChartOption;
  /** Sizes hold for the life of the chart: a chart of another size needs another `key`. */
  chartHeight?: ViewStyle['height'];
  charWidth?: ViewStyle['width'];
  /** Names the chart in the log. */
  id?: string;
}

const log = createLog('chart');

/** A chart over categories, whose labels grow denser while the user zooms in. */
export function WebViewChart({ option, chartHeight = scaled(200), charWidth = '100%', id = '' }: WebViewChartProps) {
  const chart = useRef<ChartHandle>(null);
  const [size] = useState({ width: charWidth, height: chartHeight });
  const interval = useRef<number>(undefined);

  // Before the chart draws the new record, which it does after this phase.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new record counts, whatever it holds
  useLayoutEffect(() => {
    log.info(`draws ${id}`);
    interval.current = undefined;
    chart.current?.dispatchAction({ type: 'showTip', seriesIndex: 0, dataIndex: 0 });
  }, [option, id]);

  const fitLabels = ({ start, end }: { start: number; end: number }) => {
    const { data, axisLabel } = option.xAxis as { data: string[]; axisLabel: { interval: number } };
    const next = labelIntervalAt(end - start, data.length, axisLabel.interval);
    if (next === (interval.current ?? axisLabel.interval)) return;
    interval.current = next;
    chart.current?.setNewOption({ xAxis: { axisLabel: { interval: next } } });
  };

  return <APP ref={chart} option={option} {...size} eventActions={{ dataZoom: fitLabels }} />;
}
