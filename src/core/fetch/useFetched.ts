import { useIsFocused } from '@react-navigation/native';
import { startTransition, useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { onReturn } from '@/platform/appState';
import { on } from '@/platform/eventBus';
import { liveValue, useLiveValue } from '@/platform/liveValue';
import { subscribe } from '@/platform/network';
import { isAskedQuietly, quietly, stayQuiet } from './quietly';
import { useLatest } from './useLatest';
import { useRegularRefresh } from './useRegularRefresh';

/** Counts the moments since which the server or a device may hold something else than pages were told. */
export const serverChanges = liveValue(0);

export const tellServerChange = (): void => serverChanges.set(serverChanges.get() + 1);

// Nobody knows what has changed while the user was away, or the device at hand.
onReturn(tellServerChange);
on('reconnect', tellServerChange);

let isOnline = true;
// A phone that wakes up has its network a moment later.
subscribe(({ isConnected }) => {
  if (isConnected && !isOnline) tellServerChange();
  isOnline = isConnected;
});

interface Options<T> {
  /** Nothing is renewed once it is there: for a form that is being filled in, and for what stays as it is. */
  asksOnce?: boolean;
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
 * It is asked for when the page comes to the front and whenever something may have changed; what has failed is tried
 * again after a while.
 */
export function useFetched<T>(
  key: string | null,
  request: (signal: AbortSignal) => Promise<T>,
  { asksOnce = false, isEmpty = isNothing }: Options<T> = {},
): Fetched<T> {
  const isFocused = useIsFocused();
  const changes = useLiveValue(serverChanges);
  const [answer, setAnswer] = useState<Answer<T>>();
  const [isAsking, setAsking] = useState(false);
  const current = answer?.key === key ? answer : undefined;
  const { value, hasFailed = false } = current ?? {};
  const isKnown = current !== undefined && (!hasFailed || value !== undefined);

  const ask = useLatest(request);
  const keyInView = useRef<string>(null);
  /** Still there once it was given up, until something else is asked for. */
  const running = useRef<AbortController>(undefined);

  // What goes on without the page asks for it no more: by then somebody else may be logged in.
  useLayoutEffect(() => {
    keyInView.current = key;
    return () => {
      keyInView.current = null;
      running.current?.abort();
    };
  }, [key]);

  const reload = useCallback(async () => {
    // What ends late must not ask for what the page showed before.
    if (key === null || key !== keyInView.current) return;
    // A slow answer is worth more than a new question that nobody has pressed for.
    if (isAskedQuietly() && running.current?.signal.aborted === false) return;
    running.current?.abort();
    const mine = new AbortController();
    stayQuiet(mine.signal);
    running.current = mine;
    setAsking(true);
    let next: Omit<Answer<T>, 'key'>;
    try {
      next = { value: await ask(mine.signal), hasFailed: false };
    } catch {
      next = { hasFailed: true };
    }
    if (mine.signal.aborted) return;
    running.current = undefined;
    // What came may take a moment to draw, during which the page goes on scrolling.
    startTransition(() => {
      setAnswer((before) => ({ value: before?.key === key ? before.value : undefined, ...next, key }));
      setAsking(false);
    });
  }, [key, ask]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: these are the reasons to ask
  useEffect(() => {
    if (!isFocused) return;
    const isMissing = !current || hasFailed || running.current?.signal.aborted;
    if (isMissing || !asksOnce) {
      // The page itself shows what could not be renewed.
      if (current) quietly(() => void reload());
      else void reload();
    }
    return () => {
      running.current?.abort();
      setAsking(false);
    };
  }, [isFocused, reload, changes]);

  useRegularRefresh(() => void reload(), hasFailed && !isAsking);

  const state = isKnown ? (isEmpty(value as T) ? 'empty' : 'value') : hasFailed ? 'problem' : 'loading';
  return { state, value, hasFailed, isAsking, reload };
}
