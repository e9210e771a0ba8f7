import type { StationRecordV1 } from '@/core/navigation/params/v1/records';
import type { SysUserVO } from '../api/types';

export type StationAction = 'edit' | 'delete' | 'unbind';

const visitors: readonly unknown[] = ['103', '203'];
const DEMO = '401';
const platformManagers: readonly unknown[] = ['1000', '101'];

const isSame = (one: unknown, other: unknown) => !!one && String(one) === String(other);

/** Whoever created a station may delete it, others only leave it. */
function ending(user: SysUserVO, { creatorCode, creatorId }: Partial<StationRecordV1>): StationAction[] {
  if (platformManagers.includes(user.roleId)) return ['delete'];
  if (user.roleType === 2) return [isSame(creatorCode, user.distributorCode) ? 'delete' : 'unbind'];
  if (user.roleType === 3) return [isSame(creatorId, user.id) ? 'delete' : 'unbind'];
  return [];
}

/** What the user is offered to do with a station. The demo user may look into the form. */
export function stationActions(user: SysUserVO, station: Partial<StationRecordV1>): StationAction[] {
  if (station.share || visitors.includes(user.roleId)) return [];
  return ['edit', ...ending(user, station)];
}

export const maySaveStation = ({ roleId }: SysUserVO): boolean => roleId !== DEMO;

/** The fields of a station's form that the user can't change: nobody takes a station from whom it belongs to. */
export function lockedStationFields(
  { roleType }: SysUserVO,
  { creatorCode }: Partial<StationRecordV1>,
): ('distributorCode' | 'email')[] {
  if (roleType === 1) return [];
  if (roleType === 2) return creatorCode ? [] : ['email'];
  if (roleType === 3) return creatorCode ? ['distributorCode'] : [];
  return ['distributorCode', 'email'];
}
