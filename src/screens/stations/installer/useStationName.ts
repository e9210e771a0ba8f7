import { getDisStationDetail } from '@/api/stationApi';
import { useFetched } from '@/core/fetch/useFetched';
import type { RouteParams } from '@/core/navigation/RouteParams';

/** The station's name. Of one that was just made only the id is known to the page. */
export function useStationName({ id, name }: RouteParams['/distributor/station/overview']): string {
  const made = useFetched(name ? null : id, () => getDisStationDetail({ stationId: id }), { asksOnce: true });
  return name || (made.value?.name ?? '');
}
