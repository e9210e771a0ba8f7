import type { StrategyPoint } from '@/api/stationApi';

/**
 * When a price starts to apply, in minutes since midnight. Its name tells, which may be a range; its place does not, as
 * days on which the clocks change have an hour more or less.
 */
export function startOf({ name, order }: StrategyPoint, timeCell: number): number {
  const [, hours, minutes] = /(\d+):(\d+)/.exec(name ?? '') ?? [];
  return hours ? Number(hours) * 60 + Number(minutes) : order * timeCell;
}
