import { TimeGroupEditor } from '@/components/settings/TimeGroupEditor';
import { usePageParams } from '@/core/navigation/usePageParams';
import { cloudSource } from '@/device/cloudSettings/cloudSource';
import { loadTimes } from '@/device/settings/loadTimes';

/** One time at which the load runs by the clock. */
export default function LoadManageTimeEdit() {
  const { sn, timeGroupIndex } = usePageParams('/screens/paramsController/loadManageTimeControll/edit');
  return <TimeGroupEditor device={cloudSource(sn)} form={loadTimes} number={timeGroupIndex + 1} />;
}
