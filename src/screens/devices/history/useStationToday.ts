import { getStationCurrentInfo } from '@/api/ownerStationApi';
import { StationDetail } from '@/api/stationApi';
import { useFetched } from '@/core/fetch/useFetched';
import { knowsStationDate, rememberStationDate, stationToday } from '@/core/session/stationToday';
import { useStore } from '@/core/store/store';

/**
 * Today at the station of a device, as "YYYY-MM-DD". Whoever came from an alarm has not seen the station, which is then
 * asked; until it has told, the day is empty. The phone's date has to do where the station tells none.
 */
export function useStationToday(stationId: string): string {
  const isOwner = useStore(({ app }) => app.appUserInfo.userType === 'OWNER');
  const isKnown = !stationId || knowsStationDate(stationId);
  const asked = useFetched(
    isKnown ? null : stationId,
    async () => {
      const { stationDate } = await (isOwner ? getStationCurrentInfo : StationDetail)({ stationId });
      if (typeof stationDate === 'string') rememberStationDate(stationId, stationDate);
    },
    { asksOnce: true, isEmpty: () => false },
  );
  return isKnown || asked.state !== 'loading' ? stationToday(stationId) : '';
}
