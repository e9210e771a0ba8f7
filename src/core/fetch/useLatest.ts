import { useCallback, useRef } from 'react';

/**
 * A function that always does what the last render gave, for timers and listeners. React's `useEffectEvent` stays with
 * the first render in components within `memo`.
 */
export function useLatest(action: () => void): () => void {
  const latest = useRef(action);
  latest.current = action;
  return useCallback(() => latest.current(), []);
}
