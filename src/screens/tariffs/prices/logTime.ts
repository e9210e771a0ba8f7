import dayjs from 'dayjs';
import type { PriceErrorLogEntry } from '@/core/navigation/params/intelligent';

/** When an entry was made, by the station's clock. */
export function logTime({ time, stationUTC }: PriceErrorLogEntry, datePattern: string): string {
  const made = time ? dayjs(time) : undefined;
  return made?.isValid() ? `${made.format(`HH:mm:ss ${datePattern}`)} ${stationUTC ?? ''}`.trim() : '--';
}
