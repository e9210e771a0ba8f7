/** For each device that the cloud writes to, the last write. It ends after those before it. */
const lastWrites = new Map<string, Promise<unknown>>();

/** Ends when all that was to be written to the device so far is done, refused or given up. */
export async function earlierWrites(sn: string): Promise<void> {
  await lastWrites.get(sn)?.catch(() => {});
}

/**
 * Writes once all earlier writes to the device have ended: the cloud itself may pass on a later one first. What is read
 * within a write must not wait for `earlierWrites`, which include it.
 */
export function writeInTurn<Result>(sn: string, write: () => Promise<Result>): Promise<Result> {
  const mine = earlierWrites(sn).then(write);
  lastWrites.set(sn, mine);
  return mine;
}
