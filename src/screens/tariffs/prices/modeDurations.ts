import type { StrategyPoint } from '@/api/stationApi';
import { startOf } from './startOf';

/** A time of the day, in minutes since midnight, in which one mode is planned. */
export interface ModeDuration {
  start: number;
  end: number;
  workMode: string;
}

/** The planned modes of a day, one after the other. Without prices it is the general mode all day. */
export function modeDurations(points: readonly StrategyPoint[], timeCell: number): ModeDuration[] {
  if (!points.length) return [{ start: 0, end: 24 * 60, workMode: 'GENERAL_MODE' }];
  const durations: ModeDuration[] = [];
  for (const point of points) {
    const { workMode } = point;
    const start = startOf(point, timeCell);
    const open = durations.at(-1);
    // An hour that the clocks leave out belongs to what was planned before it.
    if (open) open.end = Math.max(open.end, start);
    if (open?.workMode === workMode) open.end = start + timeCell;
    else durations.push({ start, end: start + timeCell, workMode });
  }
  return durations;
}
