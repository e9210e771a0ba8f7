import { getOwnerStationDetail } from '@/api/ownerStationApi';
import { useFetched } from '@/core/fetch/useFetched';
import { useStore } from '@/core/store/store';

/**
 * Whether the user may only look at a station, since its owner shares it with them. Undefined until the cloud has told:
 * they may do no more so far.
 */
export function useIsGuest(stationId: string | undefined): boolean | undefined {
  const isOwner = useStore(({ app }) => app.appUserInfo.userType === 'OWNER');
  const key = (isOwner && stationId) || null;
  const { value } = useFetched(key, () => getOwnerStationDetail({ stationId: key! }), {
    asksOnce: true,
  });
  if (key === null) return false;
  return value === undefined ? undefined : value?.isShared === true;
}
