import { getInerterBMSMeterStatus } from '@/api/deviceTestApi';
import { MeterCheckSteps } from '@/components/checks/MeterCheckSteps';
import { DeviceLine } from '@/components/devices/DeviceLine';
import { Empty } from '@/components/kit/Empty';
import { useSendGuard } from '@/components/role/useSendGuard';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';

/** Leads through what has to be ready for the check of a meter. */
export default function MeterDetecStep() {
  const { sn } = usePageParams('/screens/paramsController/ctCheck');
  const { maySend } = useSendGuard();
  if (!sn) return <Empty />;
  return (
    <MeterCheckSteps
      key={sn}
      askStatus={() => getInerterBMSMeterStatus({ sn })}
      maySend={maySend}
      onReady={() => navigate('/screens/paramsController/meterDetecResult', { sn })}
    >
      <DeviceLine sn={sn} style={{ textAlign: 'center' }} />
    </MeterCheckSteps>
  );
}
