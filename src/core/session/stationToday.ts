import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);

const DATE = 'YYYY-MM-DD';

interface StationClock {
  /** The station's own date; history pages start on it and allow no later one. */
  date?: string;
  /** When that was told, in milliseconds. */
  toldAt?: number;
  /** Its offset from UTC as its charts or alarms tell it, such as "UTC+02:00". */
  zone?: string;
}

/** What is known of the time at each station, by its id. */
const clocks = new Map<string, StationClock>();

const remember = (stationId: string, told: StationClock) =>
  void clocks.set(stationId, { ...clocks.get(stationId), ...told });

/** Keeps the date at a station, as the server tells it now. */
export const rememberStationDate = (stationId: string, date: string): void =>
  remember(stationId, { date, toldAt: Date.now() });

export const rememberStationZone = (stationId: string, zone: string): void => remember(stationId, { zone });

export const knowsStationDate = (stationId: string): boolean => !!clocks.get(stationId)?.date;

/** Today at a station, as "YYYY-MM-DD"; the phone's date while nothing is known of the station's. */
export function stationToday(stationId: string): string {
  const { date, toldAt, zone } = clocks.get(stationId) ?? {};
  const now = Date.now();
  const dateAt = (time: number) => (zone ? dayjs(time).utcOffset(zone) : dayjs(time)).format(DATE);
  if (!date) return dateAt(now);
  // The app may have rested for some nights since: the station's own, or the phone's while its zone is not known.
  const nights = dayjs.utc(dateAt(now)).diff(dayjs.utc(dateAt(toldAt ?? now)), 'day');
  return dayjs.utc(date.slice(0, 10).replaceAll('.', '-')).add(nights, 'day').format(DATE);
}
