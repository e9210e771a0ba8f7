import type { PeriodQuery } from '@/api/types';
import type { ChartPeriod } from './toChartRecord';

/** A period as the cloud is asked for it. */
export const periodQuery = ({ date, dateType }: ChartPeriod): PeriodQuery => ({
  date,
  dateType: dateType === 'toDate' ? 'ALL_YEAR' : (dateType.toUpperCase() as PeriodQuery['dateType']),
});
