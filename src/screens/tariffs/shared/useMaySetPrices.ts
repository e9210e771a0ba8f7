import { UserRole } from '@/api/apiConstants';
import { getOwnerStationDetail } from '@/api/ownerStationApi';
import { useSendGuard } from '@/components/role/useSendGuard';
import { useFetched } from '@/core/fetch/useFetched';
import { useStore } from '@/core/store/store';

/** Whether the user may set what the inverter makes of the prices. An owner may not at a station that is only shared with him. */
export function useMaySetPrices(): boolean {
  const { isLocked } = useSendGuard();
  const isOwner = useStore(({ app }) => app.appUserInfo.roleType === UserRole.owner);
  const stationId = useStore(({ user }) => user.ownerSelectStation.id) ?? '';
  const station = useFetched((isOwner && stationId) || null, () => getOwnerStationDetail({ stationId }), {
    asksOnce: true,
  });
  return !isLocked && (!isOwner || (!!station.value && station.value.isShared !== true));
}
