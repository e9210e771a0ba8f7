import { TimeGroupList } from '@/components/settings/TimeGroupList';
import { useTimeGroups } from '@/components/settings/useTimeGroups';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { cloudSource } from '@/device/cloudSettings/cloudSource';
import { loadTimes } from '@/device/settings/loadTimes';

/** When an inverter runs the load at its output by the clock. */
export default function LoadManageTimeList() {
  const { sn } = usePageParams('/screens/paramsController/loadManageTimeControll');
  const groups = useTimeGroups(cloudSource(sn), loadTimes);

  return (
    <TimeGroupList
      groups={groups}
      onOpen={({ number }) =>
        navigate('/screens/paramsController/loadManageTimeControll/edit', { sn, timeGroupIndex: number - 1 })
      }
    />
  );
}
