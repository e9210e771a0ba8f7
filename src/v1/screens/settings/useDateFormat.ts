import { getTimeFormatList } from '@/v1/api/systemApiV1';
import { datePattern } from '@/v1/core/customTimeFormatV1';
import { useWheelOf } from '@/v1/kit/useWheelOf';

const getDateFormats = async () =>
  (await getTimeFormatList()).map((format) => ({ ...format, name: datePattern(format) }));

/** Has a date format chosen on a wheel. */
export const useDateFormat = () => useWheelOf(getDateFormats);
