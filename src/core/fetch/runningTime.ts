import { pause } from './pause';

const STEP = 1000;

/**
 * Waits until the app has run for so long. While it rests in the background so do its timers: a single long one would
 * end on the return, before anything else had its turn.
 */
export async function runningTime(milliseconds: number, signal?: AbortSignal): Promise<void> {
  for (let left = milliseconds; left > 0; left -= STEP) await pause(Math.min(left, STEP), signal);
}
