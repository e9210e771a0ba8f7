import { getStationCardList } from '@/api/stationApi';
import { useFetched } from '@/core/fetch/useFetched';
import { useRegularRefresh } from '@/core/fetch/useRegularRefresh';
import type { RouteParams } from '@/core/navigation/RouteParams';

const anyStation = { orgSearch: '', followSearch: false, status: 'ALL' } as const;
const newestFirst = { sortField: 'joinGridDate', sortRule: 'DESC', pageNo: 1, pageSize: 20 } as const;

/**
 * Whether a station has ever sent data; without that it has no figures to ask for. One that had not when its page was
 * opened may get its first device meanwhile.
 */
export function useHasData(
  { id, lastModifiedTime }: RouteParams['/distributor/station/overview'],
  name: string,
): boolean {
  const hadData = lastModifiedTime !== null;
  const { value = hadData, reload } = useFetched(hadData ? null : id, async () => {
    const reply = await getStationCardList({ ...anyStation, ...newestFirst, stationTypeIds: [], nameSearch: name });
    const station = reply?.pageVO?.content?.find(({ stationId }) => stationId === id);
    return !!station && station.lastModifiedTime !== null;
  });
  useRegularRefresh(() => void reload(), !value);
  return value;
}
