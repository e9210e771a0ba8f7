import { isTimeRangeOverlap } from '@/device/capabilities/timeOverlap';

// The day as a grid, and a run of its cells that is chosen cell by cell.

/** "08:00-08:30"; the last one ends at "23:59". */
export interface TimeCell {
  start: string;
  end: string;
}

/** Positions of the first and the last cell. */
export interface Run {
  from: number;
  to: number;
}

const clock = (minutes: number) =>
  [Math.floor(minutes / 60), minutes % 60].map((part) => String(part).padStart(2, '0')).join(':');

export const generateTimeIntervals = (interval: number): TimeCell[] =>
  Array.from({ length: (24 * 60) / interval }, (_, index) => ({
    start: clock(index * interval),
    end: clock(Math.min((index + 1) * interval, 24 * 60 - 1)),
  }));

export const overlaps = ({ start, end }: TimeCell, { timeRange }: { timeRange: string }): boolean => {
  const [from, to = ''] = timeRange.split('-');
  return isTimeRangeOverlap([{ from, to }], start, end, 'from', 'to');
};

export const isInRun = (run: Run | undefined, index: number) => !!run && index >= run.from && index <= run.to;

/** The run of cells that a slot covers; none for a slot that runs past midnight. */
export function runOf(cells: readonly TimeCell[], timeRange = '--'): Run | undefined {
  const covered = cells.flatMap((cell, index) => (overlaps(cell, { timeRange }) ? index : []));
  const [from, to] = [covered[0], covered[covered.length - 1]];
  return covered.length > 0 && to - from === covered.length - 1 ? { from, to } : undefined;
}

/** The run after a press on a cell: outside it grows up to there; inside it loses the cell with the shorter end. */
export function runAfterPress(run: Run | undefined, index: number): Run | undefined {
  if (!run) return { from: index, to: index };
  const { from, to } = run;
  if (!isInRun(run, index)) return { from: Math.min(from, index), to: Math.max(to, index) };
  if (from === to) return undefined;
  return index - from >= to + 1 - index ? { from, to: index - 1 } : { from: index + 1, to };
}

export const rangeText = (cells: readonly TimeCell[], run: Run | undefined): string =>
  run ? `${cells[run.from].start}-${cells[run.to].end}` : '--';
