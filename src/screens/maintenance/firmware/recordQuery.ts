import type { getUpgradeRecordList } from '@/api/firmwareUpgradeApi';
import type { FilterRecord } from '@/components/filters/filterRecord';

type RecordQuery = Omit<Parameters<typeof getUpgradeRecordList>[0], 'pageNo' | 'pageSize'>;

const base = { operator: null, sortField: null, sortRule: 'DESC' } as const;

/** What the cloud is asked for with this filter, and before there has been any. */
export function recordQuery(filter?: FilterRecord): RecordQuery {
  if (!filter) return { ...base, startTime: null, endTime: null, result: null, deviceTypes: null, sn: null };
  const { search = '', status, deviceTypes, dateTime: [startTime = '', endTime = ''] = [] } = filter;
  return { ...base, startTime, endTime, result: status, deviceTypes, sn: search };
}
