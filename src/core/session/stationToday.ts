import dayjs from 'dayjs';
import { selectedStation } from './sessionGlobals';

/** Today at the station in view, as "YYYY-MM-DD"; the phone's date while the station's is not known. */
export const stationToday = (): string =>
  selectedStation.stationDate?.slice(0, 10).replaceAll('.', '-') || dayjs().format('YYYY-MM-DD');
