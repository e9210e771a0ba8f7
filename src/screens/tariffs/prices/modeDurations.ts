import type { StrategyPoint } from '@/api/stationApi';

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
  for (const { workMode } of points) {
    const open = durations.at(-1);
    const start = open?.end ?? 0;
    if (open?.workMode === workMode) open.end += timeCell;
    else durations.push({ start, end: start + timeCell, workMode });
  }
  return durations;
}
