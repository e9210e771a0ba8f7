import type { FlowDirection } from './FlowLine.types';

const DASH = 30;

export const RUN_MS = 4000;
export const lineWidth = 3;
export const disabledColor = 'rgba(150, 150, 150, 0.25)';
export const trackOpacity = 0.3;

/** One dash and a gap as long as the path: never two dashes at once. */
export const dashPattern = (length: number) => [DASH, length];

/** The dash offsets between which a run leads. It ends where the pattern looks as at its start, so runs join unseen. */
export function flowRun(direction: FlowDirection, length: number, reached: number): { from: number; to: number } {
  const period = length + DASH;
  const from = reached % period;
  if (direction === 'toCenter') return { from, to: from - period };
  if (direction === 'toSide') return { from, to: from + period };
  return { from: 0, to: 0 };
}
