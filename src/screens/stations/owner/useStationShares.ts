import { getOwnerStationDetail, queryStationSharesMain, queryStationSharesSub } from '@/api/ownerStationApi';
import { useFetched } from '@/core/fetch/useFetched';

/** Whether a station is the owner's own, and with whom it is shared or who shares it. */
export function useStationShares(stationId: string | undefined) {
  const station = { stationId: stationId ?? '' };
  const detail = useFetched(stationId ?? null, () => getOwnerStationDetail(station));
  const isShared = detail.value && detail.value.isShared === true;
  const shares = useFetched(isShared === undefined ? null : `${stationId} ${isShared}`, async () => {
    const ask = isShared ? queryStationSharesMain : queryStationSharesSub;
    return (await ask(station)) ?? [];
  });

  return {
    isAsking: detail.state === 'loading',
    /** Undefined until the cloud has told. */
    isShared,
    shares,
    reload: async () => {
      await Promise.all([detail.reload(), shares.reload()]);
    },
  };
}
