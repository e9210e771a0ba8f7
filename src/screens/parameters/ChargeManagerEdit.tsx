import { TimeGroupEditor } from '@/components/settings/TimeGroupEditor';
import { usePageParams } from '@/core/navigation/usePageParams';
import { cloudSource } from '@/device/cloudSettings/cloudSource';
import { chargePeriods } from '@/device/settings/chargePeriods';

/** One period in which the battery is charged or discharged. */
export default function ChargeManagerEdit() {
  const { sn, timeGroupIndex } = usePageParams('/screens/paramsController/chargeManager/edit');
  return <TimeGroupEditor device={cloudSource(sn)} form={chargePeriods} number={timeGroupIndex + 1} />;
}
