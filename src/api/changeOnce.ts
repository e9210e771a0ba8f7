import { useCallback, useRef } from 'react';
import { soon } from '@/core/fetch/soon';
import { session } from '@/core/session/sessionGlobals';
import { hideNotices } from '@/platform/notices';
import { CloudError, mayHaveArrived } from './CloudError';

/** The tries so far of one change. */
export interface Tries {
  /** The answer to one of them was lost. */
  isUnclear?: boolean;
}

/** Who is no longer logged in can't ask what became of a change. */
const isSessionOver = (failure: unknown) =>
  failure instanceof CloudError && (failure.problem === 'login expired' || failure.problem === 'cancelled');

/**
 * Sends what can't be done twice. Once an answer was lost, a failure may mean that it is done already: `isMade` asks the
 * cloud.
 */
export async function changeOnce(
  tries: Tries,
  send: () => Promise<unknown>,
  isMade: () => Promise<boolean>,
): Promise<void> {
  try {
    await send();
  } catch (failure) {
    tries.isUnclear ||= mayHaveArrived(failure);
    if (!tries.isUnclear || isSessionOver(failure)) throw failure;
    const { signal: isOver } = session.end;
    // A refusal may come from the very change: it is told once the cloud has denied that.
    const tellAgain = mayHaveArrived(failure) ? undefined : hideNotices();
    if (!(await soon(isMade()))) {
      if (!isOver.aborted) tellAgain?.();
      throw failure;
    }
    // The user was told of the failure.
    hideNotices();
  }
}

/** `changeOnce` for what a page changes. */
export function useChangeOnce() {
  const tries = useRef<Tries>({});
  return useCallback(
    (send: () => Promise<unknown>, isMade: () => Promise<boolean>) => changeOnce(tries.current, send, isMade),
    [],
  );
}
