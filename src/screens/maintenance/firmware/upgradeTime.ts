import dayjs from 'dayjs';
import { serverTime } from '@/core/session/serverTime';

/** A time of an upgrade on the phone's own clock, with the offset that this had at the time. */
export function upgradeTime(text?: string | null): string {
  const time = dayjs(text ?? null);
  return time.isValid() ? serverTime(time.format('YYYY-MM-DD HH:mm:ss'), time.format('[UTC]Z')) : '--';
}
