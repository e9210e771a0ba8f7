import { useCallback, useMemo, useRef, useState } from 'react';
import { isAskedQuietly, quietly } from './quietly';
import { type Fetched, useFetched } from './useFetched';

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
  /** Asks for the next page; first of all again for those in view, where they could not be renewed. */
  loadMore: () => void;
  /** Asks again for all pages in view, without leaving the place in the list. */
  renew: () => Promise<void>;
  /** Shows what has been changed of a row until the list is asked for again. */
  change: (id: string, fields: Partial<Row>) => void;
}

interface PagedOptions {
  /** The list grows while it is read: its end is asked for more although the last page has come. */
  asksOn?: boolean;
}

/** A long list is renewed so many pages at a time. */
const AT_ONCE = 3;
/** Of a list of more pages only the first and the last few are renewed. */
const MANY = 10;

/**
 * The pages in view with the last of them as it is now. Rows that have left the list meanwhile moved others up, which
 * the next page lacks then. Nothing when more have left than one page can tell of.
 */
function joined<Row, More>(pages: readonly PageOf<Row, More>[], now: PageOf<Row, More>, idOf: (row: Row) => string) {
  if (pages.length === 1) return [now];
  const isKnown = (id: string) => pages.some(({ rows }) => rows.some((row) => idOf(row) === id));
  if (!now.rows.length || !isKnown(idOf(now.rows[0]))) return undefined;
  const earlier = pages.slice(0, -1);
  return [...earlier, { ...now, rows: [...pages[pages.length - 1].rows, ...now.rows] }];
}

async function pagesFrom<Page>(
  from: number,
  to: number,
  ask: (pageNo: number, signal: AbortSignal) => Promise<Page>,
  signal: AbortSignal,
): Promise<Page[]> {
  const found: Page[] = [];
  for (let pageNo = from; pageNo <= to && !signal.aborted; pageNo += AT_ONCE) {
    const size = Math.min(AT_ONCE, to - pageNo + 1);
    const askNext = () => Promise.all(Array.from({ length: size }, (_, place) => ask(pageNo + place, signal)));
    // The later ones as quietly as the first.
    found.push(...(await (isAskedQuietly(signal) ? quietly(askNext) : askNext())));
  }
  return found;
}

/**
 * All pages in view, of which only the first and the last few are new. What lies between follows on the rows that it
 * followed before, wherever those are now. Nothing when too much has changed to tell.
 */
function withNewEnds<Row, More>(
  pages: readonly PageOf<Row, More>[],
  first: readonly PageOf<Row, More>[],
  last: readonly PageOf<Row, More>[],
  idOf: (row: Row) => string,
) {
  const before = new Map(pages.flatMap(({ rows }) => rows.map((row) => [idOf(row), row] as const)));
  const ids = [...before.keys()];
  const placeOf = (row?: Row) => (row ? ids.indexOf(idOf(row)) : -1);
  const start = placeOf(first.at(-1)?.rows.at(-1));
  const end = placeOf(last[0]?.rows[0]);
  const count = pages.length - first.length - last.length;
  // With a row fewer or more between them, one there was deleted or added.
  if (start < 0 || end - start - 1 !== first[0].rows.length * count) return undefined;
  const renewed = new Set([...first, ...last].flatMap(({ rows }) => rows.map(idOf)));
  const kept = [...before.values()].slice(start + 1, end).filter((row) => !renewed.has(idOf(row)));
  // There are as many pages as before, though one of them holds all these rows.
  const between = Array.from({ length: count }, (_, place) => ({ rows: place ? [] : kept, isLast: false }));
  return [...first, ...between, ...last];
}

/**
 * A list that comes page by page. The key names what is asked for, as with `useFetched`. Whoever comes back to the page
 * finds the list as long as it was left, with what has changed meanwhile.
 */
export function usePagedList<Row, More = undefined>(
  key: string | null,
  ask: (pageNo: number, signal: AbortSignal) => Promise<PageOf<Row, More>>,
  idOf: (row: Row) => string,
  { asksOn = false }: PagedOptions = {},
): PagedList<Row, More> {
  const wish = useRef<'all' | 'first' | 'next'>('all');
  const isOutdated = useRef(false);
  /** Since the list was last told, also when what it asked for then was given up for a renewal. */
  const hasSeenEnd = useRef(false);
  const [changes, setChanges] = useState<Readonly<Record<string, Partial<Row>>>>({});

  const list: Fetched<readonly PageOf<Row, More>[]> = useFetched(
    key,
    async (signal) => {
      const wanted = wish.current;
      wish.current = 'all';
      const shown = list.value ?? [];
      hasSeenEnd.current &&= shown.length > 0;
      if (wanted === 'next') {
        const [now, next] = await Promise.all([ask(shown.length, signal), ask(shown.length + 1, signal)]);
        if (!signal.aborted) hasSeenEnd.current = false;
        const known = joined(shown, now, idOf);
        const isKnown = (row: Row) => now.rows.some((other) => idOf(other) === idOf(row));
        // Beyond its end a list may answer with its last page again.
        if (known && next.rows.every(isKnown))
          return [...known.slice(0, -1), { ...known[known.length - 1], isLast: true }];
        if (known) return [...known, next];
      }
      isOutdated.current = true;
      const last = wanted === 'first' ? 1 : wanted === 'next' ? shown.length + 1 : Math.max(shown.length, 1);
      const askFor = (from: number, to: number) => pagesFrom(from, to, ask, signal);
      const isLong = wanted === 'all' && last > MANY;
      const ends = isLong && [await askFor(1, AT_ONCE), await askFor(last - AT_ONCE + 1, last)];
      const found = (ends && withNewEnds(shown, ends[0], ends[1], idOf)) || (await askFor(1, last));
      // With as many rows as before, the page would not tell of its end once more.
      const goesOn = wanted === 'all' && hasSeenEnd.current && !found.at(-1)?.isLast;
      if (goesOn && !signal.aborted) found.push(await ask(found.length + 1, signal));
      // Whoever has left the list keeps it as it was.
      if (signal.aborted) return found;
      isOutdated.current = false;
      hasSeenEnd.current = false;
      // Rows that were not asked for again stay as they were changed.
      const before = new Set(shown.flatMap(({ rows }) => rows));
      const kept = new Set(found.flatMap(({ rows }) => rows.filter((row) => before.has(row)).map(idOf)));
      setChanges((all) => Object.fromEntries(Object.entries(all).filter(([id]) => kept.has(id))));
      if (found.at(-2)?.isLast) found.pop();
      return found;
    },
    { isEmpty: (pages) => pages.every(({ rows }) => !rows.length) },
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
    if (isLastPage && !asksOn) return;
    if (!isAsking) {
      wish.current = isOutdated.current ? 'all' : 'next';
      void askAgain();
    }
    hasSeenEnd.current = true;
  };

  const change = useCallback((id: string, fields: Partial<Row>) => {
    setChanges((before) => ({ ...before, [id]: { ...before[id], ...fields } }));
  }, []);

  return { ...list, value, more: last?.more, idOf, isLastPage, reload, renew: askAgain, loadMore, change };
}
