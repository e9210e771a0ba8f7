import type { StrategyPoint } from '@/api/stationApi';
import type { AdvancedDynamicSetting } from '@/api/types';
import { Octopus } from './PriceSource';

/** Minutes for which one price applies. */
export const getTimeCell = (source?: string | null): number => (source === Octopus ? 30 : 60);

/** "13:30" of the minutes since midnight. */
export const clockText = (minutes: number): string =>
  [Math.floor(minutes / 60), minutes % 60].map((part) => String(part).padStart(2, '0')).join(':');

const startsOf = (step: number) => Array.from({ length: Math.ceil((24 * 60) / step) }, (_, cell) => cell * step);

/** The time cells of a day, such as "13:30-14:00". */
export const generateTimeRangeMap = (step = 60): string[] =>
  startsOf(step).map((start) => `${clockText(start)}-${clockText(Math.min(start + step, 24 * 60))}`);

/** Keeps the outermost labels within the chart, whose edges they would be centred on. */
const margin = ' '.repeat(8);

/** The times between the cells of a day. */
export function generateXAxisLabel(step = 60): string[] {
  const [first, ...others] = startsOf(step).map(clockText);
  const end = (24 * 60) % step === 0 ? [`24:00${margin}`] : [];
  return [margin + first, ...others, ...end];
}

/** The prices above and below which the inverter changes its mode; one that is missing is not drawn. */
export interface PriceThresholds {
  higherValue?: number;
  lowerValue?: number;
}

type Rule = AdvancedDynamicSetting;

/** Those that are known: an hour may lack its own. */
export const pricesOf = (points: readonly StrategyPoint[]): number[] =>
  points.flatMap(({ standardPrice }) => (typeof standardPrice === 'number' ? standardPrice : []));

function rangeOf(points: readonly StrategyPoint[]) {
  const prices = pricesOf(points);
  return { min: Math.min(...prices), max: Math.max(...prices) };
}

/** The cloud has sorted the hours into dear and cheap ones. */
function calcDurationMaxAndMin(points: readonly StrategyPoint[]): PriceThresholds {
  const among = (type: string) => pricesOf(points.filter(({ elecPriceType }) => elecPriceType === type));
  const [high, low] = [among('HIGH'), among('LOW')];
  return {
    higherValue: high.length ? Math.min(...high) : undefined,
    lowerValue: low.length ? Math.max(...low) : undefined,
  };
}

function calcPercentageMaxAndMin(points: readonly StrategyPoint[], rule: Rule): PriceThresholds {
  const { min, max } = rangeOf(points);
  const at = (percentage: number) => min + ((max - min) * percentage) / 100;
  return { higherValue: at(Number(rule.abovePercentage ?? 80)), lowerValue: at(Number(rule.belowPercentage ?? 20)) };
}

/** A limit that every price of the day passes is drawn at the edge; one that none passes isn't. */
function calcFixedMaxAndMin(points: readonly StrategyPoint[], rule: Rule): PriceThresholds {
  const { min, max } = rangeOf(points);
  const [above, below] = [rule.abovePrice, rule.belowPrice].map((price) => Number(price ?? 0));
  return {
    higherValue: above > max ? undefined : Math.max(above, min),
    lowerValue: below < min ? undefined : Math.min(below, max),
  };
}

const advancedSettingMap = {
  FIXED: calcFixedMaxAndMin,
  PERCENTAGE: calcPercentageMaxAndMin,
  TIME_RANGE: calcDurationMaxAndMin,
};

/** The thresholds that a trigger rule gives for the prices of a day. */
export function calcMarkValue(points: readonly StrategyPoint[], rule: Rule): PriceThresholds {
  const calculate = advancedSettingMap[rule.ctrlType ?? 'TIME_RANGE'];
  return points.length && calculate ? calculate(points, rule) : {};
}
