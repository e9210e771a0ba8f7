// One by one: the bundler of the browser build would take all kinds of charts with the library's common entries.
import 'echarts/lib/echarts';
import 'echarts/lib/chart/bar';
import 'echarts/lib/chart/gauge';
import 'echarts/lib/chart/line';
import 'echarts/lib/chart/pie';
import 'echarts/lib/component/dataZoom';
import 'echarts/lib/component/grid';
import 'echarts/lib/component/legend';
import 'echarts/lib/component/markArea';
import 'echarts/lib/component/markLine';
import 'echarts/lib/component/markPoint';
import 'echarts/lib/component/polar';
import 'echarts/lib/component/tooltip';
import 'echarts/lib/component/visualMapPiecewise';
import { init } from 'echarts/core';
import { ink } from '@/theme/ink';
import type { ChartAction, ChartEvents, ChartOption, Drawing, DrawSettings, OnChartEvent } from './Drawing';
import { type Formatter, formatterFunction } from './formatters';

type Zoom = ChartEvents['dataZoom'] & { batch?: ChartEvents['dataZoom'][] };
type Legend = { selected?: Record<string, boolean>; scrollDataIndex?: number };

const isFormatter = (value: object): value is Formatter => 'run' in value;

/** The record with functions where it names them. Points hold none. */
function withFunctions(value: unknown, language: string, chartHeight: number): unknown {
  if (Array.isArray(value)) return value.map((entry) => withFunctions(entry, language, chartHeight));
  if (value === null || typeof value !== 'object') return value;
  if (isFormatter(value)) return formatterFunction(value, language, chartHeight);
  return Object.fromEntries(
    Object.entries(value).map(([key, entry]) => [
      key,
      key === 'data' ? entry : withFunctions(entry, language, chartHeight),
    ]),
  );
}

/** What the option records leave open, as the pages around have it. */
const look = {
  textStyle: { fontFamily: '-apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, Helvetica, Arial, sans-serif' },
  legend: {
    pageIconSize: 10,
    pageIconColor: ink.normal,
    pageIconInactiveColor: ink.faint,
    pageTextStyle: { color: ink.normal, fontSize: 12 },
  },
  tooltip: {
    borderWidth: 0,
    textStyle: { color: ink.strong },
    extraCssText: 'border-radius:8px;box-shadow:0 4px 16px rgba(0,0,0,0.12);font-variant-numeric:tabular-nums',
  },
};

/** Over a chart, too, the wheel scrolls the page. With the control key, as which browsers report a pinched touch pad, it zooms. */
function leaveWheelToPage(event: Event) {
  if (!(event as WheelEvent).ctrlKey) event.stopPropagation();
}

/** Draws in an element of a browser page, which may be the page inside a phone's web view. */
export function createDrawing(element: HTMLElement, onEvent: OnChartEvent): Drawing & { dispose: () => void } {
  for (const name of ['wheel', 'mousewheel']) {
    element.addEventListener(name, leaveWheelToPage, { capture: true, passive: true });
  }
  const chart = init(element, look);
  // A finger that touches the page elsewhere is done with the tooltip and the marked points.
  const hideTip = ({ target }: Event) => {
    if (element.contains(target as Node)) return;
    chart.dispatchAction({ type: 'hideTip' });
    chart.dispatchAction({ type: 'updateAxisPointer', currTrigger: 'leave' });
  };
  document.addEventListener('touchstart', hideTip, { passive: true });
  // A zoom by wheel or fingers comes as a batch of one.
  chart.on('dataZoom', (event) => {
    const { start, end } = (event as Zoom).batch?.[0] ?? (event as Zoom);
    onEvent('dataZoom', { start, end });
  });
  /** What the user has hidden, and the page of the legend, outlast a refresh. */
  const legend: Legend = {};
  chart.on('legendselectchanged', (event) => {
    legend.selected = (event as Legend).selected;
  });
  chart.on('legendscroll', (event) => {
    legend.scrollDataIndex = (event as Legend).scrollDataIndex;
  });
  chart.on('showTip', (event) => onEvent('showTip', { dataIndex: (event as ChartEvents['showTip']).dataIndex }));
  const observer = new ResizeObserver(() => chart.resize());
  observer.observe(element);

  return {
    draw: (option: ChartOption, { language, ...settings }: DrawSettings) => {
      const shown: ChartOption = { animation: false, ...option };
      if (option.legend) shown.legend = { ...option.legend, ...legend };
      chart.setOption(withFunctions(shown, language, element.clientHeight) as ChartOption, settings);
    },
    act: (action: ChartAction) => chart.dispatchAction(action),
    dispose: () => {
      document.removeEventListener('touchstart', hideTip);
      observer.disconnect();
      chart.dispose();
    },
  };
}
