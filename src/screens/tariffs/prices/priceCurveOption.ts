import type { StrategyPoint } from '@/api/stationApi';
import type { ChartOption } from '@/components/charts/drawing/Drawing';
import { ink } from '@/theme/ink';
import { calcMarkValue, pricesOf } from '../shared/priceThresholdRules';
import { priceModeOf } from './priceModeOf';
import type { PriceDay } from './usePriceDay';

interface Curve {
  /** One for each cell and one for the end of the day. */
  labels: readonly string[];
  /** Pixels between two labels. */
  cellWidth: number;
  /** The place of the cell that stands out. */
  selected?: number;
}

/** The chart library would round the small numbers that prices are. */
const drawn = (price: number) => price * 1000;

/** The first of the highest prices and the last of the lowest. */
function extremes(points: readonly StrategyPoint[]) {
  const all = points.map(({ standardPrice }) => standardPrice);
  const known = pricesOf(points);
  return { highest: all.indexOf(Math.max(...known)), lowest: all.lastIndexOf(Math.min(...known)) };
}

/** Where an hour has no price, the line goes on as before. */
function heights(points: readonly StrategyPoint[]): number[] {
  let [height] = pricesOf(points);
  return points.map(({ standardPrice }) => {
    height = standardPrice ?? height;
    return drawn(height);
  });
}

/** A day's prices as steps over the colours of the planned modes, with the thresholds of the rule. Needs prices. */
export function priceCurveOption({ points, setting }: PriceDay, { labels, cellWidth, selected }: Curve) {
  const { higherValue, lowerValue } = calcMarkValue(points, setting.advancedDynamicSetting ?? {});
  const { highest, lowest } = extremes(points);
  const modes = points.map(({ workMode }) => priceModeOf(workMode));
  const values = heights(points);

  const line = (price: number | undefined, color: string) =>
    price === undefined ? [] : [{ yAxis: drawn(price), lineStyle: { color } }];
  const arrow = (place: number, color: string, isUp: boolean) => ({
    coord: [place, values[place]],
    symbolRotate: isUp ? 0 : 180,
    symbolOffset: [cellWidth / 2, isUp ? 6 : -6],
    itemStyle: { color },
  });

  return {
    xAxis: {
      type: 'category',
      data: labels,
      boundaryGap: false,
      axisTick: { show: false },
      axisLine: { onZero: false, lineStyle: { type: 'dashed', color: ink.weak } },
      axisLabel: { showMinLabel: true, showMaxLabel: true, color: ink.normal },
    },
    yAxis: { type: 'value', boundaryGap: ['10%', 0] },
    visualMap: {
      type: 'piecewise',
      show: false,
      dimension: 0,
      seriesIndex: 0,
      pieces: modes.map(({ color, darkColor }, place) => ({
        gte: place,
        lt: place + 1,
        color: place === selected ? darkColor : color,
      })),
    },
    series: [
      {
        type: 'line',
        step: 'end',
        symbol: 'none',
        lineStyle: { color: ink.chosen, width: 1 },
        areaStyle: { origin: 'start', opacity: 0.45 },
        data: [
          ...values.map((value, place) => ({
            value,
            toUText: modes[place].name,
            toUColor: modes[place].color,
          })),
          // The last price applies until the end of its cell.
          { value: values[values.length - 1] },
        ],
        markLine: {
          silent: true,
          symbol: 'none',
          label: { show: false },
          data: [...line(higherValue, ink.error), ...line(lowerValue, ink.good)],
        },
        markPoint: {
          silent: true,
          symbol: 'arrow',
          symbolSize: 10,
          label: { show: false },
          data: [arrow(highest, ink.error, true), ...(lowest === highest ? [] : [arrow(lowest, ink.good, false)])],
        },
      },
    ],
  } satisfies ChartOption;
}
