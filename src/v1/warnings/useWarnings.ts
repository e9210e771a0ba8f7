import { type PagedList, usePagedList } from '@/core/fetch/usePagedList';
import { getWarnList, type WarnQueryV1, type WarnRecordV1 } from '../api/warning';

/** The warnings that a query finds, page by page, for a `WarnList`. */
export const useWarnings = (query: WarnQueryV1): PagedList<WarnRecordV1> =>
  usePagedList(
    JSON.stringify(query),
    async (pageNum) => {
      const { content, totalPageCount } = await getWarnList({ ...query, pageNum });
      return { rows: content, isLast: pageNum >= totalPageCount };
    },
    ({ id }) => String(id),
    { asksOnce: true },
  );
