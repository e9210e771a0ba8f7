import { useCallback } from 'react';
import { type AlarmFilter, type AlarmQuery, getWarnPages, warnCount } from '@/api/alarmApi';
import { useFetched } from '@/core/fetch/useFetched';
import { useLastKnown } from '@/core/fetch/useLastKnown';
import { usePagedList } from '@/core/fetch/usePagedList';

export type AlarmCounts = Awaited<ReturnType<typeof warnCount>>;

/** Alarms page by page. Nothing is asked for without a query. */
export const useAlarmPages = (query: Omit<AlarmQuery, 'pageNo' | 'pageSize'> | null) =>
  usePagedList(
    query && JSON.stringify(query),
    async (pageNo) => {
      const { content, totalPageCount } = await getWarnPages({ ...query!, pageNo, pageSize: 10 });
      return { rows: content, isLast: pageNo >= totalPageCount };
    },
    ({ id }) => id,
  );

/** Alarms, and how many there are in each state. */
export function useAlarms(query: AlarmFilter | null) {
  const list = useAlarmPages(query && { ...query, sortField: 'beginAlarmTime', sortRule: 'DESC' });
  const counts = useFetched(query && JSON.stringify(query), () => warnCount(query!));
  // They stay while others are asked for, or cannot be had.
  const known = useLastKnown(counts.value);

  const { reload: reloadList, renew: renewList } = list;
  const { reload: count } = counts;
  const reload = useCallback(async () => {
    await Promise.all([reloadList(), count()]);
  }, [reloadList, count]);
  const renew = useCallback(async () => {
    await Promise.all([renewList(), count()]);
  }, [renewList, count]);
  return { list: { ...list, reload, renew }, counts: known };
}
