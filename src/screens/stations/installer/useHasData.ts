import { getStationCardList } from '@/api/stationApi';
import { useFetched } from '@/core/fetch/useFetched';
import { useRegularRefresh } from '@/core/fetch/useRegularRefresh';
import type { RouteParams } from '@/core/navigation/RouteParams';

const anyStation = { orgSearch: '', followSearch: false, status: 'ALL' } as const;
const newestFirst = { sortField: 'joinGridDate', sortRule: 'DESC', pageNo: 1, pageSize: 20 } as const;

/**
 * Whether a station has ever sent data; without that it has no figures to ask for, and `row` is what the list tells of
 * it. One that had not when its page was opened may get its first device meanwhile.
 */
export function useHasData({ id, lastModifiedTime }: RouteParams['/distributor/station/overview'], name: string) {
  const hadData = lastModifiedTime !== null;
  const row = useFetched(hadData ? null : id, async () => {
    const reply = await getStationCardList({ ...anyStation, ...newestFirst, stationTypeIds: [], nameSearch: name });
    return reply?.pageVO?.content?.find(({ stationId }) => stationId === id);
  });
  const hasData = hadData || (!!row.value && row.value.lastModifiedTime !== null);
  useRegularRefresh(() => void row.reload(), !hasData);
  return { hasData, row };
}
