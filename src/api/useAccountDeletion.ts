import { useRef } from 'react';
import { soon } from '@/core/fetch/soon';
import { mayHaveArrived } from './CloudError';
import { useChangeOnce } from './changeOnce';

/**
 * Deletes the user's account. Its session goes with it, which tells what became of a deletion whose answer was lost; one that
 * was over before tells nothing.
 */
export function useAccountDeletion(isSessionOpen: () => Promise<boolean>) {
  const change = useChangeOnce();
  /** What became of the last try is not known yet. */
  const isUnclear = useRef(false);

  return async (remove: () => Promise<unknown>) => {
    const wasOpen = await soon(isSessionOpen());
    if (wasOpen === false && isUnclear.current) return;
    const send = () =>
      remove().catch((failure) => {
        isUnclear.current = mayHaveArrived(failure) && (wasOpen || isUnclear.current);
        throw failure;
      });
    await change(send, async () => {
      isUnclear.current &&= !(await isSessionOpen());
      return isUnclear.current;
    });
  };
}
