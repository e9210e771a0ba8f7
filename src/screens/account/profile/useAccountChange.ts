import { useCallback, useRef } from 'react';
import { CloudError } from '@/api/CloudError';
import { hideNotices } from '@/platform/notices';

/** A session that ends right after a change was ended by it. */
const isLoginExpired = (failure: unknown) => failure instanceof CloudError && failure.problem === 'login expired';

/**
 * Sends a change of the user's account, which can't be made twice. Once an answer was lost, a failure may mean that the
 * change is made already: `isMade` asks the cloud.
 */
export function useAccountChange() {
  const isUnclear = useRef(false);

  return useCallback(async (send: () => Promise<unknown>, isMade: () => Promise<boolean>) => {
    try {
      await send();
    } catch (failure) {
      isUnclear.current ||= failure instanceof CloudError && failure.mayHaveArrived;
      if (!isUnclear.current || !(await isMade().catch(isLoginExpired))) throw failure;
      // The user was told of the failure.
      hideNotices();
    }
  }, []);
}
