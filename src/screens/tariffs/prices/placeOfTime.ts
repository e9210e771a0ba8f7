import type { StrategyPoint } from '@/api/stationApi';
import { clockText } from '../shared/priceThresholdRules';

/** The place of the price that applies at a time of the day; prices are found by their names, as the clocks may change. */
export function placeOfTime(points: readonly StrategyPoint[], timeCell: number, minutes: number): number | undefined {
  const start = clockText(minutes - (minutes % timeCell));
  const place = points.findIndex(({ name }) => name?.includes(start));
  return place < 0 ? undefined : place;
}
