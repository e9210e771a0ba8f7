import { useRef } from 'react';
import { type PagedList, usePagedList } from '@/core/fetch/usePagedList';
import { getWarnList, type WarnQueryV1, type WarnRecordV1 } from '../api/warning';
import { lastMonths } from './warnQuery';

/** The warnings that a query finds, page by page, for a `WarnList`. One that ends today goes on when the day has ended. */
export function useWarnings(query: WarnQueryV1): PagedList<WarnRecordV1> {
  const chosen = useRef({ query, on: lastMonths().endTime });
  if (chosen.current.query !== query) chosen.current = { query, on: lastMonths().endTime };
  return usePagedList(
    JSON.stringify(query),
    async (pageNum) => {
      const endTime = query.endTime === chosen.current.on ? lastMonths().endTime : query.endTime;
      const { content, totalPageCount } = await getWarnList({ ...query, endTime, pageNum });
      return { rows: content, isLast: pageNum >= totalPageCount };
    },
    ({ id }) => String(id),
    { asksOnce: 'untilOutdated' },
  );
}
