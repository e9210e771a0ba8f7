import { MeterCheckSteps } from '@/components/checks/MeterCheckSteps';
import { DeviceLine } from '@/components/devices/DeviceLine';
import { Empty } from '@/components/kit/Empty';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { checkMeterStatus } from '@/v1/api/checks';
import { useMaySend } from './useMaySend';

/** Leads through what has to be ready for the check of a meter. */
export default function MeterDetectStepV1() {
  const { deviceInfo, previousRoute } = usePageParams('/pages/controller/meterDetectStep');
  const maySend = useMaySend();
  const sn = deviceInfo?.deviceSn;
  if (!sn) return <Empty />;
  return (
    <MeterCheckSteps
      key={sn}
      askStatus={() => checkMeterStatus({ sn })}
      maySend={maySend}
      onReady={() => navigate('/pages/controller/meterDetectResult', { deviceInfo, previousRoute })}
    >
      <DeviceLine sn={sn} style={{ textAlign: 'center' }} />
    </MeterCheckSteps>
  );
}
