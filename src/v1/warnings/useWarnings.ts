import { useMemo } from 'react';
import { type PagedList, usePagedList } from '@/core/fetch/usePagedList';
import { getWarnList, type WarnQueryV1, type WarnRecordV1 } from '../api/warning';
import { lastMonths } from './warnQuery';

/**
 * The warnings that a query finds, page by page, for a `WarnList`; without one there are none. A query that ends today goes
 * on when the day has ended.
 */
export function useWarnings(query: WarnQueryV1 | null): PagedList<WarnRecordV1> {
  const last = query?.endTime;
  // Told of the day itself: other changes of the query, made the morning after, leave its end open.
  const endsToday = useMemo(() => last === lastMonths().endTime, [last]);
  return usePagedList(
    JSON.stringify(query),
    async (pageNum) => {
      if (!query) return { rows: [], isLast: true };
      const endTime = endsToday ? lastMonths().endTime : query.endTime;
      const { content, totalPageCount } = await getWarnList({ ...query, endTime, pageNum });
      return { rows: content, isLast: pageNum >= totalPageCount };
    },
    ({ id }) => String(id),
  );
}
