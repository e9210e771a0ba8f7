import { useLayoutEffect, useMemo, useRef, useState } from 'react';
import type { ViewStyle } from 'react-native';
import { afterNumber } from '@/core/format/afterNumber';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { createLog } from '@/platform/log';
import { APP, type ChartHandle } from './APP';
import type { CategoryChart } from './chartOption';
import type { ChartEvents } from './drawing/Drawing';
import { labelIntervalAt } from './labelIntervalAt';
import { scaled } from './scaled';

interface WebViewChartProps {
  /** Null while there is nothing to draw yet. */
  option: CategoryChart | null;
  /** Sizes hold for the life of the chart: a chart of another size needs another `key`. */
  chartHeight?: ViewStyle['height'];
  charWidth?: ViewStyle['width'];
  /** Names the chart in the log. */
  id?: string;
}

type Zoom = ChartEvents['dataZoom'];

const log = createLog('chart');
const wholeAxis: Zoom = { start: 0, end: 100 };

const labelCount = (option: CategoryChart | null) => option?.xAxis.data.length ?? 0;

const labelInterval = (option: CategoryChart, { start, end }: Zoom) =>
  labelIntervalAt(end - start, labelCount(option), option.xAxis.axisLabel.interval);

const zoomedTo = (option: CategoryChart, { start, end }: Zoom): CategoryChart => ({
  ...option,
  dataZoom: option.dataZoom.map((zoom) => ({ ...zoom, start, end })),
  xAxis: {
    ...option.xAxis,
    axisLabel: { ...option.xAxis.axisLabel, interval: labelInterval(option, { start, end }) },
  },
});

/** Each series with its latest value and the time of that, for those who can't see the chart. */
function described({ series, yAxis }: CategoryChart, language: string): string {
  const isDrawnAsTold = yAxis.every(({ axisLabel }) => axisLabel.formatter.run !== 'thousandth');
  const told = series.map(({ name, data }) => {
    const [caption, unit] = name.split(',');
    const last = data.filter(({ value }) => value !== null && Number.isFinite(Number(value))).at(-1);
    if (!last || !isDrawnAsTold) return { text: caption };
    return { text: `${caption} ${last.convertValue}${unit && afterNumber(unit, language)}`, time: last.name };
  });
  // Most often it is the same for all.
  const times = new Set(told.map(({ time }) => time));
  const isOneTime = times.size === 1;
  const texts = told.map(({ text, time }) => (isOneTime || !time ? text : `${text} (${time})`)).join(', ');
  return isOneTime && told[0].time ? `${told[0].time}: ${texts}` : texts;
}

/** A chart over categories. Its labels grow denser while the user zooms in, and a refresh leaves the zoom as it is. */
export function WebViewChart({ option, chartHeight = scaled(200), charWidth = '100%', id }: WebViewChartProps) {
  const { i18n } = useI18nFormat();
  const chart = useRef<ChartHandle>(null);
  const [size] = useState({ width: charWidth, height: chartHeight });
  const view = useRef({ zoom: wholeAxis, labelCount: labelCount(option) });
  const shown = useMemo(
    () => (option && view.current.labelCount === labelCount(option) ? zoomedTo(option, view.current.zoom) : option),
    [option],
  );

  // Before the chart draws the new record, which it does after this phase.
  useLayoutEffect(() => {
    if (view.current.labelCount !== labelCount(option)) {
      view.current = { zoom: wholeAxis, labelCount: labelCount(option) };
    }
    if (!option) return;
    if (id) log.info(`draws ${id}`);
    chart.current?.dispatchAction({ type: 'showTip', seriesIndex: 0, dataIndex: 0 });
  }, [option, id]);

  const onZoom = (zoom: Zoom) => {
    if (!option) return;
    const interval = labelInterval(option, zoom);
    if (interval !== labelInterval(option, view.current.zoom)) {
      chart.current?.setNewOption({ xAxis: { axisLabel: { interval } } });
    }
    view.current.zoom = zoom;
  };

  const title = useMemo(() => option && described(option, i18n.language), [option, i18n.language]) ?? undefined;
  return <APP ref={chart} option={shown} title={title} {...size} eventActions={{ dataZoom: onZoom }} />;
}
