import { MeterCheckSteps } from '@/components/checks/MeterCheckSteps';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { checkMeterStatus } from '@/v1/api/checks';
import { useMaySend } from './useMaySend';

/** Leads through what has to be ready for the check of a meter. */
export default function MeterDetectStepV1() {
  const { deviceInfo, previousRoute } = usePageParams('/pages/controller/meterDetectStep');
  const { deviceSn: sn } = deviceInfo;
  return (
    <MeterCheckSteps
      key={sn}
      askStatus={() => checkMeterStatus({ sn })}
      maySend={useMaySend()}
      onReady={() => navigate('/pages/controller/meterDetectResult', { deviceInfo, previousRoute })}
    />
  );
}
