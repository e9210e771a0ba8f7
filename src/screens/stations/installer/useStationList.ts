import { useRef } from 'react';
import { getStationCardList, type StationSearchQuery, type StationSearchReply } from '@/api/stationApi';
import { wholePage } from '@/api/wholePage';
import { usePagedList } from '@/core/fetch/usePagedList';
import { useReturnRefresh } from '@/core/fetch/useReturnRefresh';

export type StationListItem = NonNullable<NonNullable<StationSearchReply['pageVO']>['content']>[number];

/** What a list of stations is narrowed to. */
export type StationFilter = Pick<
  StationSearchQuery,
  'nameSearch' | 'orgSearch' | 'stationTypeIds' | 'followSearch' | 'status'
>;

const newestFirst = { sortField: 'joinGridDate', sortRule: 'DESC', pageSize: 10 } as const;

/** The user's stations, and how many there are in each state. */
export function useStationList(filter: StationFilter) {
  const list = usePagedList(
    JSON.stringify(filter),
    async (pageNo) => {
      const { pageVO, stationStatus } = (await getStationCardList({ ...filter, ...newestFirst, pageNo })) ?? {};
      const { content, totalPageCount } = wholePage(pageVO ?? {});
      return { rows: content, isLast: pageNo >= totalPageCount, more: stationStatus };
    },
    ({ stationId }) => stationId,
  );
  useReturnRefresh(() => void list.renew());
  // The last known counts stay while another filter is asked for.
  const counts = useRef(list.more);
  counts.current = list.more ?? counts.current;
  return { list, counts: counts.current };
}
