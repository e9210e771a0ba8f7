import { isExistFile } from '@/api/deviceOpsApi';
import { poll } from '@/core/fetch/poll';
import { isAskedQuietly } from '@/core/fetch/quietly';

/**
 * Waits up to a minute for a document that the cloud is writing, and gives its place in the file store. The place may
 * change with the date. Rejects when there is no document.
 */
export async function waitForFile(placeNow: () => string, signal: AbortSignal): Promise<string> {
  const ask = async () => {
    const place = placeNow();
    // A question without an answer is not the last one.
    return (await isExistFile(place).catch(() => false)) ? place : undefined;
  };
  // Once nobody waits for it any more, one look now and then will do.
  const times = isAskedQuietly() ? 1 : 60;
  const found = await poll(ask, { every: 1000, times, until: (place) => place !== undefined, signal });
  if (!found) throw new Error('The document has not come.');
  return found;
}
