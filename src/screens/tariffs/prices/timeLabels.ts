import { clockText, generateXAxisLabel } from '../shared/priceThresholdRules';
import { startOf } from './startOf';
import type { PriceDay } from './usePriceDay';

/** The times below a day's prices, and those of the rest of the day if it has no more. Needs prices. */
export function timeLabels({ points, timeCell }: Pick<PriceDay, 'points' | 'timeCell'>): string[] {
  const usual = generateXAxisLabel(timeCell);
  const starts = points.map((point) => startOf(point, timeCell));
  const end = starts[starts.length - 1] + timeCell;
  return [usual[0], ...starts.slice(1).map(clockText), ...usual.slice(end / timeCell)];
}
