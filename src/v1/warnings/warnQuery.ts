import dayjs from 'dayjs';
import type { WarnQueryV1 } from '../api/warning';

/** The last three months on the phone's calendar; a day that the earlier month lacks lies in the next one. */
export function lastMonths(now = new Date()): Pick<WarnQueryV1, 'startTime' | 'endTime'> {
  const start = new Date(now);
  start.setMonth(now.getMonth() - 3);
  return { startTime: dayjs(start).format('YYYY-MM-DD'), endTime: dayjs(now).format('YYYY-MM-DD') };
}

/** What is asked for first: all warnings of late, or those of one device. */
export const firstWarnQuery = (nameOrSn = ''): WarnQueryV1 => ({
  warnType: '',
  warnStatus: '',
  ...lastMonths(),
  nameOrSn,
  warnCode: '',
});
