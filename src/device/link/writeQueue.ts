import { CloudError } from '@/api/CloudError';
import { runningTime } from '@/core/fetch/runningTime';

/** In milliseconds, how long a reader waits for writes that hang. */
const PATIENCE = 60_000;

/** For each device that the cloud writes to, the last write. It ends after those before it. */
const lastWrites = new Map<string, Promise<unknown>>();

/** Ends when all that was to be written to the device so far is done, refused or given up. */
async function earlierWrites(sn: string): Promise<void> {
  await lastWrites.get(sn)?.catch(() => {});
}

/** For whoever reads: until then the device tells its former values. Fails when that takes too long, or with the signal. */
export async function writesSettled(sn: string, signal?: AbortSignal): Promise<void> {
  const waiting = new AbortController();
  const end = () => waiting.abort();
  if (signal?.aborted) end();
  else signal?.addEventListener('abort', end);
  const limit = runningTime(PATIENCE, waiting.signal).then(
    () => Promise.reject(new CloudError('no answer')),
    () => Promise.reject(new CloudError('cancelled')),
  );
  try {
    await Promise.race([limit, earlierWrites(sn)]);
  } finally {
    end();
    signal?.removeEventListener('abort', end);
  }
}

/**
 * Writes once all earlier writes to the device have ended: the cloud itself may pass on a later one first. What is read
 * within a write must not wait for them, since they include it.
 */
export function writeInTurn<Result>(sn: string, write: () => Promise<Result>): Promise<Result> {
  const mine = earlierWrites(sn).then(write);
  lastWrites.set(sn, mine);
  return mine;
}
