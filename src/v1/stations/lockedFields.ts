import type { StationRecordV1 } from '@/core/navigation/params/v1/records';
import type { SysUserVO } from '../api/types';

/** Which fields of a station its form shows only, by who changes it and whether an organisation has made the station. */
export function lockedFields(
  { roleType }: SysUserVO,
  { creatorCode }: Partial<StationRecordV1>,
): ('email' | 'distributorCode')[] {
  if (roleType === 1) return [];
  if (roleType === 2) return creatorCode ? [] : ['email'];
  if (roleType === 3) return creatorCode ? ['distributorCode'] : [];
  return ['distributorCode', 'email'];
}
