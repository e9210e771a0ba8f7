import dayjs from 'dayjs';
import { selectedStation } from './sessionGlobals';

const DATE = 'YYYY-MM-DD';

/** Keeps the date at the station in view, as the server tells it now. */
export function rememberStationDate(stationDate: string | null): void {
  Object.assign(selectedStation, { stationDate, toldOn: dayjs().format(DATE) });
}

/** Today at the station in view, as "YYYY-MM-DD"; the phone's date while the station's is not known. */
export function stationToday(): string {
  const { stationDate, toldOn } = selectedStation;
  const phoneDate = dayjs().format(DATE);
  if (!stationDate) return phoneDate;
  // The app may have rested for some nights since.
  const nights = dayjs(phoneDate).diff(toldOn || phoneDate, 'day');
  return dayjs(stationDate.slice(0, 10).replaceAll('.', '-')).add(nights, 'day').format(DATE);
}
