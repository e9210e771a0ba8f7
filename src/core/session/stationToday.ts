import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { selectedStation } from './sessionGlobals';

dayjs.extend(utc);

const DATE = 'YYYY-MM-DD';

/** Keeps the date at the station in view, as the server tells it now. */
export function rememberStationDate(stationDate: string | null): void {
  Object.assign(selectedStation, { stationDate, toldAt: Date.now() });
}

/** Today at the station in view, as "YYYY-MM-DD"; the phone's date while nothing is known of the station's. */
export function stationToday(): string {
  const { stationDate, toldAt, zone } = selectedStation;
  const now = Date.now();
  const dateAt = (time: number) => (zone ? dayjs(time).utcOffset(zone) : dayjs(time)).format(DATE);
  if (!stationDate) return dateAt(now);
  // The app may have rested for some nights since: the station's own, or the phone's while its zone is not known.
  const nights = dayjs.utc(dateAt(now)).diff(dayjs.utc(dateAt(toldAt || now)), 'day');
  return dayjs.utc(stationDate.slice(0, 10).replaceAll('.', '-')).add(nights, 'day').format(DATE);
}
