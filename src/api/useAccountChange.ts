import { useCallback, useRef } from 'react';
import { soon } from '@/core/fetch/soon';
import { hideNotices } from '@/platform/notices';
import { UserType } from './apiConstants';
import { CloudError } from './CloudError';
import { login } from './userApi';

/** Who is no longer logged in can't ask what became of a change. */
const isSessionOver = ({ problem }: CloudError) => problem === 'login expired' || problem === 'cancelled';

/**
 * Sends what can't be done twice, such as a change of the user's account or a deletion. Once an answer was lost, a failure
 * may mean that it is done already: `isMade` asks the cloud.
 */
export function useAccountChange() {
  const isUnclear = useRef(false);

  return useCallback(async (send: () => Promise<unknown>, isMade: () => Promise<boolean>) => {
    try {
      await send();
    } catch (failure) {
      // The older interface's refusals are the server's own records.
      const problem = failure instanceof CloudError ? failure : new CloudError('refused');
      isUnclear.current ||= problem.mayHaveArrived;
      if (!isUnclear.current || isSessionOver(problem)) throw failure;
      if (!(await soon(isMade()))) throw failure;
      // The user was told of the failure.
      hideNotices();
    }
  }, []);
}

/**
 * Deletes the user's account. Its session goes with it, which tells what became of a deletion whose answer was lost; one that
 * was over before tells nothing.
 */
export function useAccountDeletion(isSessionOpen: () => Promise<boolean>) {
  const change = useAccountChange();
  /** What became of the last try is not known yet. */
  const isUnclear = useRef(false);

  return async (remove: () => Promise<unknown>) => {
    const wasOpen = await soon(isSessionOpen());
    if (wasOpen === false && isUnclear.current) return;
    const send = () =>
      remove().catch((failure) => {
        const mayBeDone = failure instanceof CloudError && failure.mayHaveArrived;
        isUnclear.current = mayBeDone && (wasOpen || isUnclear.current);
        throw failure;
      });
    await change(send, async () => {
      isUnclear.current &&= !(await isSessionOpen());
      return isUnclear.current;
    });
  };
}

/**
 * Whether an account has this password: for changes that are made without a login. With `isOwner` it must be of that kind
 * too, since whoever registers may have had another account before. Asked once, since a cloud may lock it.
 */
export const canLogIn = (account: string, pwd: string, isOwner?: boolean): Promise<boolean> =>
  login({ account, pwd }, { params: { notShowError: true }, retry: 0 }).then(
    ([, userType]) => isOwner === undefined || isOwner === (userType === UserType.owner),
  );
