import { usePageParams } from '@/core/navigation/usePageParams';
import type { SlotLayout } from '@/v1/controller/slots/slotRules';
import { TimeSlotPage } from '@/v1/controller/slots/TimeSlotPage';
import type { SettingOptionV1 } from '@/v1/controller/types';

const layout: SlotLayout = {
  list: 'ChargeDischargeList',
  isCounted: true,
  start: 'starttime',
  end: 'endtime',
  codes: ({ navMap }) => navMap?.ChargeDischarge ?? [],
  most: 6,
  tooMany: 'sixMax',
  shortest: 1,
  fresh: { starttime: '00:00', endtime: '00:01', chargingmodeselection: '1' },
  flags: { timeArrayParam: true },
  describe: ({ chargedischargeselection }, { chargeDischargeList }) => {
    const options = (Array.isArray(chargeDischargeList) ? chargeDischargeList : []) as readonly SettingOptionV1[];
    return options.find(({ code }) => String(code) === String(chargedischargeselection))?.name ?? '--';
  },
};

/** When an inverter charges and discharges its battery. */
export default function TimeGroupSetting() {
  const { deviceInfo, isOnline } = usePageParams('/pages/configuration/timeGroup');
  return <TimeSlotPage key={deviceInfo.deviceSn} deviceInfo={deviceInfo} isOnline={isOnline} layout={layout} />;
}
