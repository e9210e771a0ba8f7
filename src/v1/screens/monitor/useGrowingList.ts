import { useRef } from 'react';
import type { Page } from '@/api/types';
import { type Fetched, useFetched } from '@/core/fetch/useFetched';
import type { PagedList } from '@/core/fetch/usePagedList';

interface Grown<Row> {
  rows: readonly Row[];
  size: number;
  isLast: boolean;
}

const STEP = 20;

/**
 * A list that is asked for from its beginning each time, longer whenever its end is reached: nothing that comes or goes
 * meanwhile leaves a gap. The last page may have come and more be asked for: the fleet grows.
 */
export function useGrowingList<Row>(
  key: string,
  ask: (pageSize: number) => Promise<Page<Row>>,
): Fetched<readonly Row[]> & Pick<PagedList<Row>, 'isLastPage' | 'loadMore'> {
  const isLonger = useRef(false);
  const list: Fetched<Grown<Row>> = useFetched(
    key,
    async (signal) => {
      const shown = list.value?.size ?? 0;
      const size = shown + (isLonger.current || !shown ? STEP : 0);
      const { content, totalPageCount } = await ask(size);
      // What was given up, or has failed, is asked for again at its full length.
      if (!signal.aborted) isLonger.current = false;
      return { rows: content, size, isLast: totalPageCount <= 1 };
    },
    { isEmpty: ({ rows }) => !rows.length },
  );

  const loadMore = () => {
    if (list.isAsking) return;
    isLonger.current = true;
    void list.reload();
  };
  return { ...list, value: list.value?.rows, isLastPage: list.value?.isLast ?? true, loadMore };
}
