import { useState } from 'react';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { PendingDeviceEntry } from '@/core/navigation/params/station';
import { usePageParams } from '@/core/navigation/usePageParams';
import { directSession } from '@/device/link/directSession';
import { PendingList } from '../adding/PendingList';
import { useAddDevices } from '../adding/useAddDevices';
import { usePendingDevices } from '../adding/usePendingDevices';
import { readPendingDevices } from './readPendingDevices';

/** The device at hand and the inverter behind it, as they tell of themselves: they join the station together. */
export default function CaptureRodsDeviceList() {
  const { t } = useI18nFormat();
  const params = usePageParams('/station/device/addCaptureRods');
  const found = useFetched('devices', (signal) => readPendingDevices(params, signal), { asksOnce: true });
  return (
    <StateView of={found} problem={t('captureRods.noAnswer')}>
      {(devices) => <FoundList found={devices} />}
    </StateView>
  );
}

function FoundList({ found }: { found: PendingDeviceEntry[] }) {
  const { devices, rename } = usePendingDevices(found);
  const [session] = useState(directSession.number);
  const [isBusy, add] = useAddDevices(
    usePageParams('/station/device/addCaptureRods'),
    () => void directSession.end(session),
  );

  const finish = () =>
    add(
      devices.map(({ stationId, deviceSource, sn, deviceName, code }) => ({
        stationId,
        deviceSource,
        sn,
        deviceName,
        code,
      })),
    );

  return <PendingList devices={devices} isBusy={isBusy} onFinish={finish} onRename={(device) => void rename(device)} />;
}
