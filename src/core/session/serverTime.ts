import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { userInfo } from './sessionGlobals';

dayjs.extend(utc);

const timeLength = 'YYYY-MM-DD HH:mm:ss'.length;

/**
 * A time from the server in the user's date pattern, such as "14:03:27 01.05.2024 UTC+02:00". It is the time at the
 * place that the zone names and is never converted to the phone's own.
 */
export function serverTime(text: string | number | null | undefined, zone?: string | null): string {
  if (!text) return '';
  // A moment in milliseconds.
  if (typeof text === 'number')
    return serverTime(
      dayjs
        .utc(text)
        .utcOffset(zone ?? '')
        .format(),
      zone || 'UTC',
    );
  // Read as UTC, since the phone's zone may lack an hour that the station has.
  const time = dayjs.utc(text.slice(0, timeLength).replaceAll('.', '-'));
  if (!time.isValid()) return text;
  return [time.format(`HH:mm:ss ${userInfo.dateType || 'YYYY.MM.DD'}`), zone].filter(Boolean).join(' ');
}
