import { TimeGroupList } from '@/components/settings/TimeGroupList';
import { useTimeGroups } from '@/components/settings/useTimeGroups';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { cloudSource } from '@/device/cloudSettings/cloudSource';
import { chargePeriods } from '@/device/settings/chargePeriods';
import { chargePeriodText } from '@/device/settings/chargePeriodText';

/** When an inverter charges and discharges its battery. */
export default function ChargeManagerList() {
  const { sn } = usePageParams('/screens/paramsController/chargeManager/list');
  const groups = useTimeGroups(cloudSource(sn), chargePeriods);

  return (
    <TimeGroupList
      groups={groups}
      describe={chargePeriodText}
      onOpen={({ number }) =>
        navigate('/screens/paramsController/chargeManager/edit', { sn, timeGroupIndex: number - 1 })
      }
    />
  );
}
