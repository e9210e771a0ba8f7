import { useIsFocused } from '@react-navigation/native';
import { startTransition, useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { getStationCardList, type StationSearchQuery, type StationSearchReply } from '@/api/stationApi';

export type StationListItem = NonNullable<NonNullable<StationSearchReply['pageVO']>['content']>[number];

/** What a list of stations is narrowed to. */
export type StationFilter = Pick<
  StationSearchQuery,
  'nameSearch' | 'orgSearch' | 'stationTypeIds' | 'followSearch' | 'status'
>;

const PAGE_SIZE = 10;

const noRows = { key: '', rows: [] as StationListItem[], pageNo: 1, isLastPage: true };

/** A station that moved to another page between two requests stays where it was seen first. */
function withoutRepeats(rows: StationListItem[]): StationListItem[] {
  const seen = new Set<string>();
  return rows.filter(({ stationId }) => !seen.has(stationId) && seen.add(stationId));
}

const ask = (filter: StationFilter, pageNo: number) =>
  getStationCardList({ ...filter, sortField: 'joinGridDate', sortRule: 'DESC', pageNo, pageSize: PAGE_SIZE });

/** The user's stations page by page, the newest first, and how many there are in each state. */
export function useStationList(filter: StationFilter) {
  const isFocused = useIsFocused();
  const key = JSON.stringify(filter);
  const [list, setList] = useState(noRows);
  const [counts, setCounts] = useState<StationSearchReply['stationStatus']>();
  const [isRenewing, setRenewing] = useState(false);
  const [failedKey, setFailedKey] = useState<string>();
  const latest = useRef(0);
  const isBusy = useRef(false);
  const isKnown = list.key === key;
  const current = isKnown ? list : noRows;
  const hasFailed = failedKey === key;

  const load = async (from: number, to: number) => {
    const mine = ++latest.current;
    isBusy.current = true;
    const pages = Array.from({ length: to - from + 1 }, (_, place) => ask(filter, from + place));
    const replies = await Promise.all(pages).catch(() => undefined);
    if (mine !== latest.current) return;
    isBusy.current = false;

    // New rows may take a moment to draw, during which the list goes on scrolling.
    startTransition(() => {
      setRenewing(false);
      setFailedKey(replies ? undefined : key);
      if (!replies) return;
      const last = replies[replies.length - 1];
      const found = replies.flatMap(({ pageVO }) => pageVO?.content ?? []);
      setCounts(last.stationStatus);
      setList((shown) => ({
        key,
        rows: withoutRepeats(from === 1 ? found : [...shown.rows, ...found]),
        pageNo: to,
        isLastPage: to >= (last.pageVO?.totalPageCount ?? Number.POSITIVE_INFINITY),
      }));
    });
  };

  const refresh = () => {
    setRenewing(true);
    void load(1, 1);
  };
  const loadMore = () => {
    if (!isBusy.current && !current.isLastPage) void load(current.pageNo + 1, current.pageNo + 1);
  };

  // Whoever comes back from a station finds the list as it was left, with present figures.
  const begin = useEffectEvent(() => load(1, current.pageNo));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another filter is another list
  useEffect(() => {
    if (isFocused) void begin();
  }, [isFocused, key]);

  const setFollowed = useCallback((stationId: string, isFollowed: boolean) => {
    setList((shown) => ({
      ...shown,
      rows: shown.rows.map((row) => (row.stationId === stationId ? { ...row, isFollowed } : row)),
    }));
  }, []);

  return {
    ...current,
    counts,
    hasFailed,
    isLoading: isRenewing || !(isKnown || hasFailed),
    refresh,
    loadMore,
    setFollowed,
  };
}
