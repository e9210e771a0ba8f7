import type { StrategyPoint } from '@/api/stationApi';
import type { ChartOption } from '@/components/charts/drawing/Drawing';
import { ink } from '@/theme/ink';
import { calcMarkValue } from '../shared/priceThresholdRules';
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
  const prices = points.map(({ standardPrice }) => standardPrice);
  return { highest: prices.indexOf(Math.max(...prices)), lowest: prices.lastIndexOf(Math.min(...prices)) };
}

/** A day's prices as steps over the colours of the planned modes, with the thresholds of the rule. Needs prices. */
export function priceCurveOption({ points, setting }: PriceDay, { labels, cellWidth, selected }: Curve) {
  const { higherValue, lowerValue } = calcMarkValue(points, setting.advancedDynamicSetting ?? {});
  const { highest, lowest } = extremes(points);
  const modes = points.map(({ workMode }) => priceModeOf(workMode));
  const last = points[points.length - 1];

  const line = (price: number | undefined, color: string) =>
    price === undefined ? [] : [{ yAxis: drawn(price), lineStyle: { color } }];
  const arrow = (place: number, color: string, isUp: boolean) => ({
    coord: [place, drawn(points[place].standardPrice)],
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
          ...points.map(({ standardPrice }, place) => ({
            value: drawn(standardPrice),
            toUText: modes[place].name,
            toUColor: modes[place].color,
          })),
          // The last price applies until the end of its cell.
          { value: drawn(last.standardPrice) },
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
