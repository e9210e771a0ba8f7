import { useIsFocused } from '@react-navigation/native';
import { startTransition, useCallback, useEffect, useRef, useState } from 'react';
import { quietly } from './quietly';
import { onNetworkBack, useServerChanges } from './serverChanges';

export interface FetchOptions {
  /**
   * Not again when the page comes back to the front: never, as for a form that is being filled in, or only when
   * something may have changed since.
   */
  asksOnce?: boolean | 'untilOutdated';
}

interface Options<T> extends FetchOptions {
  isEmpty?: (value: T) => boolean;
}

interface Answer<T> {
  key: string;
  value?: T;
  hasFailed: boolean;
}

export interface Fetched<T> {
  /** "problem" only where there is nothing to show; a value that could not be renewed stays, marked by `hasFailed`. */
  state: 'loading' | 'value' | 'empty' | 'problem';
  value: T | undefined;
  hasFailed: boolean;
  isAsking: boolean;
  reload: () => Promise<void>;
}

const isNothing = (value: unknown) =>
  value === null || value === undefined || value === '' || (Array.isArray(value) && value.length === 0);

/**
 * What a page shows of the server. The key names what is asked for (station, device, date, query): an answer to an
 * earlier key is dropped, and nothing is asked while the key is null, which reads as loading, or the page is covered.
 * What is in view is renewed by itself: on the way back to the page or the app, and when something may have changed.
 */
export function useFetched<T>(
  key: string | null,
  request: (signal: AbortSignal) => Promise<T>,
  { asksOnce = false, isEmpty = isNothing }: Options<T> = {},
): Fetched<T> {
  const isFocused = useIsFocused();
  const [answer, setAnswer] = useState<Answer<T>>();
  const [isAsking, setAsking] = useState(false);
  const current = answer?.key === key ? answer : undefined;
  const { value, hasFailed = false } = current ?? {};
  const isKnown = current !== undefined && (!hasFailed || value !== undefined);
  const latest = useRef({ key, request, isKnown, running: undefined as AbortController | undefined });
  Object.assign(latest.current, { key, request, isKnown });

  // What goes on without the page asks for it no more: by then somebody else may be logged in.
  useEffect(() => {
    const { current } = latest;
    // React may run this again for the same page, after an edit of its source for one.
    current.key = key;
    return () => {
      current.key = null;
    };
  }, [key]);

  const reload = useCallback(async () => {
    // What ends late must not ask for what the page showed before.
    if (key === null || key !== latest.current.key) return;
    latest.current.running?.abort();
    const mine = new AbortController();
    latest.current.running = mine;
    setAsking(true);
    const settle = (next: (before?: Answer<T>) => Answer<T>) => {
      if (mine.signal.aborted) return;
      // What came may take a moment to draw, during which the page goes on scrolling.
      startTransition(() => {
        setAnswer((before) => next(before?.key === key ? before : undefined));
        setAsking(false);
      });
    };
    try {
      const value = await latest.current.request(mine.signal);
      settle(() => ({ key, value, hasFailed: false }));
    } catch {
      settle((before) => ({ key, value: before?.value, hasFailed: true }));
    }
  }, [key]);

  const isWanted = isFocused || (!!asksOnce && isKnown);
  const mayChange = isFocused && !(asksOnce === true && isKnown);
  const changes = useServerChanges(mayChange);

  // biome-ignore lint/correctness/useExhaustiveDependencies: after a change it is asked for again
  useEffect(() => {
    if (!isWanted) return;
    // The page itself shows what could not be renewed.
    if (latest.current.isKnown) quietly(() => void reload());
    else void reload();
    return () => {
      latest.current.running?.abort();
      setAsking(false);
    };
  }, [isWanted, reload, changes]);

  const isLacking = mayChange && hasFailed;
  useEffect(() => (isLacking ? onNetworkBack(() => quietly(() => void reload())) : undefined), [isLacking, reload]);

  const state = isKnown ? (isEmpty(value as T) ? 'empty' : 'value') : hasFailed ? 'problem' : 'loading';
  return { state, value, hasFailed, isAsking, reload };
}
