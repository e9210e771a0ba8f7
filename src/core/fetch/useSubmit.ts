import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef, useState } from 'react';
import { tellServerChange } from './useFetched';

/**
 * For sending what the user entered: whether that is under way, and a way to run it. Only one thing is sent at a time.
 * `run` resolves with true when it has succeeded and the page is still in front, so that what follows (closing the page,
 * opening the next one) can't act on another page. When the cloud refused, its client has told why, and what was typed
 * stays for another try. The signal ends when the page is closed.
 */
export function useSubmit(): [
  isBusy: boolean,
  run: (send: (signal: AbortSignal) => Promise<unknown>) => Promise<boolean>,
] {
  const page = useContext(NavigationContext);
  const [isBusy, setBusy] = useState(false);
  const running = useRef<AbortController>(undefined);
  const isUnclear = useRef(false);
  useEffect(() => () => running.current?.abort(), []);

  const run = useCallback(
    async (send: (signal: AbortSignal) => Promise<unknown>) => {
      if (running.current) return false;
      const mine = new AbortController();
      running.current = mine;
      setBusy(true);
      try {
        await send(mine.signal);
        isUnclear.current = false;
        const isInFront = !mine.signal.aborted && page?.isFocused() !== false;
        // The page in front was read before the change.
        if (!isInFront) tellServerChange();
        return isInFront;
      } catch (failure) {
        // What was sent may have been done although its answer was lost, which a refusal of the next try may come from.
        isUnclear.current ||= (failure as { mayHaveArrived?: boolean } | undefined)?.mayHaveArrived ?? false;
        if (isUnclear.current) tellServerChange();
        return false;
      } finally {
        running.current = undefined;
        setBusy(false);
      }
    },
    [page],
  );
  return [isBusy, run];
}
