import { getCheckResult, getInerterBMSMeterStatus, startCtCheck } from '@/api/deviceTestApi';
import { MeterCheckView } from '@/components/checks/MeterCheckView';
import { useMeterCheck } from '@/components/checks/useMeterCheck';
import { DeviceLine } from '@/components/devices/DeviceLine';
import { Empty } from '@/components/kit/Empty';
import { useSendGuard } from '@/components/role/useSendGuard';
import { usePageParams } from '@/core/navigation/usePageParams';

const requests = { askStatus: getInerterBMSMeterStatus, start: startCtCheck, askResult: getCheckResult };

/** Lets an inverter check how its meter is wired, and shows what it found. */
export default function MeterDetecResult() {
  const { sn } = usePageParams('/screens/paramsController/meterDetecResult');
  return sn ? <MeterCheck key={sn} sn={sn} /> : <Empty />;
}

function MeterCheck({ sn }: { sn: string }) {
  const { maySend } = useSendGuard();
  return (
    <MeterCheckView check={useMeterCheck(sn, requests)} maySend={maySend}>
      <DeviceLine sn={sn} style={{ textAlign: 'center' }} />
    </MeterCheckView>
  );
}
