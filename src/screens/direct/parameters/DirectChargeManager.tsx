import { TimeGroupList } from '@/components/settings/TimeGroupList';
import { useTimeGroups } from '@/components/settings/useTimeGroups';
import { navigate } from '@/core/navigation/rootNavigation';
import { directSource } from '@/device/directSettings/directSource';
import { directChargePeriods } from '@/device/settings/chargePeriods';
import { chargePeriodText } from '@/device/settings/chargePeriodText';

/** When the device in session charges and discharges its battery. */
export default function DirectChargeManager() {
  const groups = useTimeGroups(directSource(), directChargePeriods);
  return (
    <TimeGroupList
      groups={groups}
      describe={chargePeriodText}
      onOpen={({ number }) => navigate('directConnection/chargeManager/edit', { number })}
    />
  );
}
