import { useMemo } from 'react';
import { getProfileData } from '@/api/stationApi';
import { periodQuery } from '@/components/history/periodQuery';
import type { ChartPeriod } from '@/components/history/toChartRecord';
import { useDatePattern } from '@/components/history/useDatePattern';
import { useFetched } from '@/core/fetch/useFetched';
import { useLastKnown } from '@/core/fetch/useLastKnown';
import { revenueRecord } from './revenueRecord';

/** What an inverter earned and saved in a period. */
export function useRevenue(sn: string, period: ChartPeriod) {
  const datePattern = useDatePattern();
  const fetched = useFetched(sn ? `${sn} ${period.dateType} ${period.date}` : null, () =>
    getProfileData({ deviceSN: sn, ...periodQuery(period) }),
  );
  const { value, state } = fetched;
  const record = useMemo(
    () => value && revenueRecord(value.echartResp, period, datePattern),
    [value, period, datePattern],
  );

  // The chart in view gives way to the next period's when that has come, not to an empty one.
  const known = useLastKnown(record);
  return { ...fetched, record: state === 'loading' ? known : record };
}
