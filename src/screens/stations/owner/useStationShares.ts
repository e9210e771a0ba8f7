import { queryStationSharesMain, queryStationSharesSub } from '@/api/ownerStationApi';
import { useIsGuest } from '@/components/devices/useIsGuest';
import { useFetched } from '@/core/fetch/useFetched';

/** Whether a station is the owner's own, and with whom it is shared or who shares it. */
export function useStationShares(stationId = '') {
  /** Undefined until the cloud has told. */
  const isShared = useIsGuest(stationId);
  const key = stationId && isShared !== undefined ? `${stationId} ${isShared}` : null;
  const shares = useFetched(key, async () => {
    const ask = isShared ? queryStationSharesMain : queryStationSharesSub;
    return (await ask({ stationId })) ?? [];
  });
  return { isShared, shares };
}
