import { getStationCardList, type StationSearchQuery, type StationSearchReply } from '@/api/stationApi';
import { wholePage } from '@/api/wholePage';
import { useLastKnown } from '@/core/fetch/useLastKnown';
import { usePagedList } from '@/core/fetch/usePagedList';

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
  // The counts stay while another filter is asked for.
  return { list, counts: useLastKnown(list.more) };
}
