import type { FilterChoiceV1 } from '@/core/navigation/params/v1/records';
import type { UpgradeQueryV1 } from '@/v1/api/firmware';

const listOf = <Item>(chosen: FilterChoiceV1[string]) => (Array.isArray(chosen) ? chosen : []) as Item[];

/** What the upgrade history is asked for with this filter. */
export function upgradeQuery({ upgradeStatus, deviceType, time }: FilterChoiceV1, snOrName: string): UpgradeQueryV1 {
  const [createTime, endTime] = listOf<string | undefined>(time);
  return {
    upgradeStatus: listOf(upgradeStatus),
    deviceType: listOf(deviceType),
    createTime: createTime ?? '',
    endTime: endTime ?? '',
    timeZoneOffset: -new Date().getTimezoneOffset(),
    snOrName,
  };
}
