import { getOwnerStationDetail } from '@/api/ownerStationApi';
import { useFetched } from '@/core/fetch/useFetched';
import { useRegularRefresh } from '@/core/fetch/useRegularRefresh';
import { useStore } from '@/core/store/store';

/**
 * Whether the user may only look at a station, since its owner shares it with them. Until the cloud has told, they may
 * do no more.
 */
export function useIsGuest(stationId: string | undefined): boolean {
  const isOwner = useStore(({ app }) => app.appUserInfo.userType === 'OWNER');
  const key = (isOwner && stationId) || null;
  const { value, hasFailed, reload } = useFetched(key, () => getOwnerStationDetail({ stationId: key! }), {
    asksOnce: true,
  });
  useRegularRefresh(() => void reload(), hasFailed);
  return key !== null && (value === undefined || value?.isShared === true);
}
