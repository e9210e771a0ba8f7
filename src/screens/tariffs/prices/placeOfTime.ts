import type { StrategyPoint } from '@/api/stationApi';
import { startOf } from './startOf';

/** The place of the price that applies at a time of the day. */
export function placeOfTime(points: readonly StrategyPoint[], timeCell: number, minutes: number): number | undefined {
  const start = minutes - (minutes % timeCell);
  const place = points.findIndex((point) => startOf(point, timeCell) === start);
  return place < 0 ? undefined : place;
}
