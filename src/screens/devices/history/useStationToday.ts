import { getStationCurrentInfo } from '@/api/ownerStationApi';
import { StationDetail } from '@/api/stationApi';
import { useFetched } from '@/core/fetch/useFetched';
import { selectedStation } from '@/core/session/sessionGlobals';
import { rememberStationDate, stationToday } from '@/core/session/stationToday';
import { useStore } from '@/core/store/store';

/**
 * Today at the station of a device, as "YYYY-MM-DD". Whoever came from an alarm has not seen the station, which is then
 * asked; until it has told, the day is empty. The phone's date has to do where the station tells none.
 */
export function useStationToday(stationId: string): string {
  const isOwner = useStore(({ app }) => app.appUserInfo.userType === 'OWNER');
  const isKnown = !!selectedStation.stationDate || !stationId;
  const asked = useFetched(
    isKnown ? null : stationId,
    async () => {
      const { stationDate } = await (isOwner ? getStationCurrentInfo : StationDetail)({ stationId });
      rememberStationDate(typeof stationDate === 'string' ? stationDate : null);
    },
    { asksOnce: true, isEmpty: () => false },
  );
  return isKnown || asked.state !== 'loading' ? stationToday() : '';
}
