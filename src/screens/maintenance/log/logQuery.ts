import type { LogQuery } from '@/api/deviceOpsApi';
import type { FilterRecord } from '@/components/filters/filterRecord';

/** What the cloud is asked for with this filter. */
export function logQuery({ search = '', dateTime: [startTime = '', endTime = ''] = [] }: FilterRecord) {
  const query: Omit<LogQuery, 'pageNo' | 'pageSize'> = {
    startTime,
    endTime,
    logType: '',
    operator: search,
    source: 'ALL',
    sortField: '',
    sortRule: 'DESC',
  };
  return query;
}
