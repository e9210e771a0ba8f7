import { useCallback, useLayoutEffect, useRef } from 'react';

/**
 * A function that always does what the last render gave, for timers, listeners and what ends late. React's
 * `useEffectEvent` stays with the first render in components within `memo`.
 */
export function useLatest<Given extends unknown[], Result>(action: (...given: Given) => Result) {
  const latest = useRef(action);
  useLayoutEffect(() => {
    latest.current = action;
  });
  return useCallback((...given: Given) => latest.current(...given), []);
}
