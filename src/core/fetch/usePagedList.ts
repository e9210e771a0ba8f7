import { useCallback, useMemo, useRef, useState } from 'react';
import { type Fetched, type FetchOptions, useFetched } from './useFetched';

export interface PageOf<Row, More = undefined> {
  rows: readonly Row[];
  isLast: boolean;
  /** What else the reply tells, such as counts. */
  more?: More;
}

/** Each row once, where it came first, as it was told last. `reload` starts again at page 1. */
export interface PagedList<Row, More = undefined> extends Fetched<readonly Row[]> {
  more: More | undefined;
  idOf: (row: Row) => string;
  isLastPage: boolean;
  loadMore: () => void;
  /** Shows what has been changed of a row until the list is asked for again. */
  change: (id: string, fields: Partial<Row>) => void;
}

/** A long list is renewed so many pages at a time. */
const AT_ONCE = 3;

/**
 * A list that comes page by page. The key names what is asked for, as with `useFetched`. Whoever comes back to the page
 * finds the list as long as it was left, with what has changed meanwhile.
 */
export function usePagedList<Row, More = undefined>(
  key: string | null,
  ask: (pageNo: number, signal: AbortSignal) => Promise<PageOf<Row, More>>,
  idOf: (row: Row) => string,
  options?: FetchOptions,
): PagedList<Row, More> {
  const wish = useRef<'all' | 'first' | 'next'>('all');
  const [changes, setChanges] = useState<Readonly<Record<string, Partial<Row>>>>({});

  const list: Fetched<readonly PageOf<Row, More>[]> = useFetched(
    key,
    async (signal) => {
      const wanted = wish.current;
      wish.current = 'all';
      const kept = (wanted === 'next' && list.value) || [];
      const last = wanted === 'all' ? (list.value?.length ?? 1) : kept.length + 1;
      const found = [...kept];
      while (found.length < last && !signal.aborted) {
        const size = Math.min(AT_ONCE, last - found.length);
        const next = Array.from({ length: size }, (_, place) => ask(found.length + 1 + place, signal));
        found.push(...(await Promise.all(next)));
      }
      if (wanted !== 'next') setChanges({});
      return found;
    },
    { ...options, isEmpty: (pages) => pages.every(({ rows }) => !rows.length) },
  );
  const { value: pages, isAsking, reload: askAgain } = list;
  const last = pages?.at(-1);
  const isLastPage = last?.isLast ?? true;

  // biome-ignore lint/correctness/useExhaustiveDependencies: what names a row stays the same
  const value = useMemo(() => {
    const rows = pages?.flatMap((page) => page.rows).map((row) => [idOf(row), row] as const);
    return rows && [...new Map(rows)].map(([id, row]) => (changes[id] ? { ...row, ...changes[id] } : row));
  }, [pages, changes]);

  const reload = useCallback(() => {
    wish.current = 'first';
    return askAgain();
  }, [askAgain]);

  const loadMore = () => {
    if (isAsking || isLastPage) return;
    wish.current = 'next';
    void askAgain();
  };

  const change = useCallback((id: string, fields: Partial<Row>) => {
    setChanges((before) => ({ ...before, [id]: { ...before[id], ...fields } }));
  }, []);

  return { ...list, value, more: last?.more, idOf, isLastPage, reload, loadMore, change };
}
