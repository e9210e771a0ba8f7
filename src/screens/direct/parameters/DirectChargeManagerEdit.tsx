import { useNavigation } from '@react-navigation/native';
import { TimeGroupEditor } from '@/components/settings/TimeGroupEditor';
import { usePageParams } from '@/core/navigation/usePageParams';
import { directSource } from '@/device/directSettings/directSource';
import { directChargePeriods } from '@/device/settings/chargePeriods';

/** One period in which the battery is charged or discharged. */
export default function DirectChargeManagerEdit() {
  const { number } = usePageParams('directConnection/chargeManager/edit');
  const { goBack } = useNavigation();
  return <TimeGroupEditor device={directSource()} form={directChargePeriods} number={number} onSaved={goBack} />;
}
