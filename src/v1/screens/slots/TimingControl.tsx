import { usePageParams } from '@/core/navigation/usePageParams';
import type { SlotLayout } from '@/v1/controller/slots/slotRules';
import { TimeSlotPage } from '@/v1/controller/slots/TimeSlotPage';

const layout: SlotLayout = {
  list: 'LoadManagerTimeArray',
  start: 'lmStartTime',
  end: 'lmEndTime',
  codes: () => ['lmStartTime', 'lmEndTime'],
  most: 3,
  tooMany: 'threeMax',
  shortest: 30,
  fresh: { lmStartTime: '00:00', lmEndTime: '00:30' },
  flags: { timeArrayParam: false, loadManageTimeArray: true },
  isStrict: true,
};

/** When an inverter runs the load at its output by the clock. */
export default function TimingControl() {
  const { deviceInfo, isOnline } = usePageParams('/pages/controller/timingControl');
  return <TimeSlotPage key={deviceInfo.deviceSn} deviceInfo={deviceInfo} isOnline={isOnline} layout={layout} />;
}
