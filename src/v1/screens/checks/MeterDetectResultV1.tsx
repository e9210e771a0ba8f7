import { MeterCheckView } from '@/components/checks/MeterCheckView';
import { DeviceLine } from '@/components/devices/DeviceLine';
import { useOnBackPress } from '@/components/header/useOnBackPress';
import { Empty } from '@/components/kit/Empty';
import { returnTo } from '@/core/navigation/answers';
import { usePageParams } from '@/core/navigation/usePageParams';
import { useMeterCheckV1 } from './useMeterCheckV1';

/** Lets an inverter check how its meter is wired. The way back passes over the steps before. */
export default function MeterDetectResultV1() {
  const { deviceInfo, previousRoute } = usePageParams('/pages/controller/meterDetectResult');
  useOnBackPress(previousRoute ? () => returnTo(previousRoute, { deviceInfo }) : undefined);
  const sn = deviceInfo?.deviceSn;
  return sn ? <MeterCheck key={sn} sn={sn} /> : <Empty />;
}

const MeterCheck = ({ sn }: { sn: string }) => (
  <MeterCheckView {...useMeterCheckV1(sn)}>
    <DeviceLine sn={sn} style={{ textAlign: 'center' }} />
  </MeterCheckView>
);
