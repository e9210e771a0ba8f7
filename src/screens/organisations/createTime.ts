import dayjs from 'dayjs';
import { getUTCOffsetFull } from '@/core/format/dates';

/** When an organisation was made, by the phone's clock. */
export const createTime = (time: string | undefined, pattern: string): string =>
  time ? `${dayjs(time).format(`HH:mm:ss ${pattern}`)} ${getUTCOffsetFull()}` : '--';
