import dayjs from 'dayjs';
import { getUTCOffsetFull } from '@/core/format/dates';
import { serverTime } from '@/core/session/serverTime';

/** A time of an upgrade on the phone's own clock, which it names. */
export function upgradeTime(text?: string | null): string {
  const time = dayjs(text ?? null);
  return time.isValid() ? serverTime(time.format('YYYY-MM-DD HH:mm:ss'), getUTCOffsetFull()) : '--';
}
