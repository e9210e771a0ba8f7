import { numberFormatter } from '@/core/format/formatHelpers';
import { ink } from '@/theme/ink';
import { areasOnAxis, type ToUMarkArea } from './areasOnAxis';
import type { ChartPoint, ChartSeries } from './ChartSeries';
import type { DrawnPoint, Formatter } from './drawing/formatters';
import { palette as defaultPalette } from './palette';

export interface ValueAxis {
  /** The unit. "%" runs from 0 to 100. */
  name: string;
  isShown: boolean;
  /** Labels with a decimal point in every language. */
  isPlain?: boolean;
  /** The values are drawn a thousand times as high as their labels tell, which keeps small prices apart. */
  isThousandfold?: boolean;
}

/** For a curve of steps, such as the prices of a day. */
interface SteppedLook {
  step?: 'start' | 'middle' | 'end';
  /** Lines across the chart. */
  levels?: { value: number; color: string }[];
  /** Arrows at the highest and the lowest point; the offset is in pixels. */
  arrows?: { at: 'max' | 'min'; color: string; offset?: [number, number] }[];
  /** Colours of the area below, each from one place on the x axis up to another. */
  pieces?: { from: number; to: number; color: string }[];
}

export interface ChartSettings {
  series: readonly (ChartSeries & SteppedLook)[];
  /** Of the x axis. */
  labels: readonly string[];
  /** How many labels are left out between two shown. */
  labelInterval?: number;
  /** The first stands on the left, the others on the right. A series belongs to the one with its unit, else to the first. */
  axes: readonly ValueAxis[];
  palette?: readonly string[];
  grid: { top: number; right: number; bottom: number; left: number };
  legend?: { top: number; left: number | 'center' } | false;
  /** Zooming stops at so many labels. */
  leastInView?: number;
  /** Where a tooltip says what a positive or a negative value means. */
  signText?: 'below' | 'afterUnit';
  /** A touch tells the time-of-use mode, not the values. */
  tellsMode?: boolean;
  /** A touch draws two lines so many pixels apart, such as the edges of an hour; else a band. */
  pointer?: { color: string; width: number };
  areas?: readonly ToUMarkArea[];
}

const textColor = ink.strong;
const run = (formatter: Formatter) => formatter;

export type CategoryChart = ReturnType<typeof chartOption>;

/** The chart library's option record of a chart over categories. It holds no functions: it may have to cross into a web view. */
export function chartOption({
  series,
  labels,
  labelInterval = 0,
  axes,
  palette = defaultPalette,
  grid,
  legend = { top: 0, left: 0 },
  leastInView,
  signText = 'below',
  tellsMode = false,
  pointer,
  areas = [],
}: ChartSettings) {
  const markArea = areas.length > 0 ? { markArea: markAreaOf(areas, labels) } : {};
  const places = series.map(({ unit }) => axisOf(unit, axes));
  // Ticks that follow an axis without a series would leave a part of the chart empty.
  const alignsTicks = new Set(places).size > 1;
  const pieces = series.flatMap(({ pieces = [] }, seriesIndex) => (pieces.length ? [{ seriesIndex, pieces }] : []));

  return {
    color: palette,
    grid,
    tooltip: {
      show: true,
      trigger: 'axis',
      confine: true,
      enterable: false,
      axisPointer: pointer ? edges(pointer) : { type: 'shadow' },
      padding: [10, 0],
      formatter: run(tellsMode ? { run: 'mode' } : { run: 'tooltip', signText }),
      position: run({ run: 'besideFinger' }),
      textStyle: { fontSize: 12, lineHeight: 16 },
    },
    legend: legend && {
      type: 'scroll',
      ...legend,
      icon: 'circle',
      itemWidth: 8,
      itemHeight: 8,
      padding: 0,
      // The legend cuts off what is higher than its lines.
      textStyle: { fontSize: 12, lineHeight: 18, color: textColor },
      formatter: run({ run: 'caption' }),
    },
    // A finger that moves up or down scrolls the page.
    dataZoom: [{ type: 'inside', preventDefaultMouseMove: false, ...(leastInView && { minValueSpan: leastInView }) }],
    xAxis: {
      type: 'category',
      ...(series.some(({ step }) => step) && { boundaryGap: false }),
      axisTick: { show: false, alignWithLabel: true },
      axisLabel: { interval: labelInterval, fontSize: 6, color: textColor },
      data: labels,
    },
    yAxis: axes.map((axis, place) => valueAxis(axis, place, series.length, alignsTicks)),
    series: series.map((one, place) => ({
      name: one.name,
      data: one.data.map(drawnPoint),
      type: one.type,
      ...(one.stack && { stack: one.stack }),
      color: one.color ?? palette[place],
      yAxisIndex: places[place],
      lineStyle: { width: 1 },
      barMaxWidth: 10,
      smooth: !one.step,
      showSymbol: false,
      ...markArea,
      ...lonePoints(one),
      ...steppedLook(one),
    })),
    ...(pieces.length > 0 && { visualMap: pieces.map(colourMap) }),
  };
}

/** The second line is the shadow of the first. */
const edges = ({ color, width }: NonNullable<ChartSettings['pointer']>) => ({
  type: 'line',
  lineStyle: { type: 'solid', width: 1, color, shadowColor: color, shadowOffsetX: width },
});

/** With the value as the user's language writes it, which the tooltip shows. */
const drawnPoint = (point: ChartPoint): DrawnPoint => ({
  ...point,
  convertValue: point.value === null ? '' : numberFormatter({ value: point.value }),
});

function axisOf(unit: string, axes: readonly ValueAxis[]): number {
  const place = axes.findIndex(({ name, isShown }, place) => place > 0 && isShown && name !== '' && name === unit);
  return Math.max(0, place);
}

const isDrawn = (point?: ChartPoint) => !!point && point.value !== null && Number.isFinite(Number(point.value));

/** A dot for each reading between two gaps, where a line has no length. */
function lonePoints({ type, data }: ChartSeries) {
  const alone = data.flatMap((point, place) =>
    type === 'line' && isDrawn(point) && !isDrawn(data[place - 1]) && !isDrawn(data[place + 1])
      ? [{ coord: [place, Number(point.value)] }]
      : [],
  );
  return (
    alone.length > 0 && {
      markPoint: { silent: true, symbol: 'circle', symbolSize: 4, label: { show: false }, data: alone },
    }
  );
}

function valueAxis(
  { name, isShown, isPlain = false, isThousandfold }: ValueAxis,
  place: number,
  seriesCount: number,
  alignsTicks: boolean,
) {
  const isFirst = place === 0;
  const isInner = place > 1;
  const isFixed = name === '%' || (isFirst && seriesCount === 0);
  return {
    show: isShown && (isFirst || seriesCount > 1),
    type: 'value',
    name,
    nameLocation: 'end',
    ...(isFirst && { alignTicks: alignsTicks, axisTick: {} }),
    min: isFixed ? 0 : null,
    max: isFixed ? 100 : null,
    // A third axis shares the right edge with the second: its labels stand inside.
    ...(isInner ? { position: 'right', offset: -10 } : { offset: 0 }),
    axisLabel: {
      fontSize: 8,
      color: textColor,
      inside: isInner,
      formatter: run(isThousandfold ? { run: 'thousandth' } : { run: 'axisLabel', unit: name, isPlain }),
    },
    nameTextStyle: {
      fontSize: 10,
      color: textColor,
      align: isFirst ? 'right' : 'left',
      padding: isFirst ? [0, 8, 0, 0] : [0, 0, 0, 8],
    },
    splitLine: { show: !isInner, lineStyle: { color: ink.weak, width: 0.5 } },
  };
}

function steppedLook({ color, step, levels = [], arrows = [], pieces = [] }: ChartSeries & SteppedLook) {
  return {
    ...(step && { step }),
    ...(levels.length > 0 && {
      markLine: {
        silent: true,
        symbol: 'none',
        label: { show: false },
        data: levels.map(({ value, color }) => ({ yAxis: value, lineStyle: { color } })),
      },
    }),
    ...(arrows.length > 0 && {
      markPoint: {
        silent: true,
        symbol: 'arrow',
        symbolSize: 10,
        label: { show: false },
        data: arrows.map(({ at, color, offset }) => ({
          type: at,
          itemStyle: { color },
          symbolRotate: at === 'max' ? 0 : 180,
          symbolOffset: offset,
        })),
      },
    }),
    // The line keeps its own colour; the colour map is for the area.
    ...(pieces.length > 0 && { lineStyle: { width: 1, color }, areaStyle: { origin: 'start', opacity: 0.45 } }),
  };
}

const markAreaOf = (areas: readonly ToUMarkArea[], labels: readonly string[]) => ({
  silent: true,
  itemStyle: { color: 'rgba(255, 0, 0, 0.2)', opacity: 0.2 },
  data: areasOnAxis(areas, labels),
});

const colourMap = ({ seriesIndex, pieces }: { seriesIndex: number; pieces: NonNullable<SteppedLook['pieces']> }) => ({
  type: 'piecewise',
  show: false,
  dimension: 0,
  seriesIndex,
  pieces: pieces.map(({ from, to, color }) => ({ gte: from, lt: to, color })),
});
