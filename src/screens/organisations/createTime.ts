import dayjs from 'dayjs';

/** When an organisation was made, by the phone's clock, which had another offset if that was in winter. */
export const createTime = (time: string | undefined, pattern: string): string =>
  time ? dayjs(time).format(`HH:mm:ss ${pattern} [UTC]Z`) : '--';
