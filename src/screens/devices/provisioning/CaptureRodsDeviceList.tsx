import { useState } from 'react';
import { View } from 'react-native';
import { BodyWithFooter } from '@/components/forms/BodyWithFooter';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { PendingDeviceEntry } from '@/core/navigation/params/station';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { directSession } from '@/device/link/directSession';
import { ink } from '@/theme/ink';
import { PendingRow } from '../adding/PendingRow';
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
  const { t } = useI18nFormat();
  const marginBottom = useSafeBottomHeight();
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

  return (
    <BodyWithFooter
      footer={
        <Button
          title={t('base.finish')}
          loading={isBusy}
          onPress={finish}
          containerStyle={[styles.button, { marginBottom }]}
        />
      }
    >
      <Card containerStyle={layoutStyles.root} contentStyle={styles.content}>
        {devices.map((device, place) => (
          <View key={device.sn} style={place > 0 && styles.line}>
            <PendingRow device={device} isLocked={isBusy} onRename={() => void rename(device)} />
          </View>
        ))}
      </Card>
    </BodyWithFooter>
  );
}

const styles = myStyleSheet.create({
  button: { marginHorizontal: 16 },
  content: { paddingVertical: 0 },
  line: { borderTopWidth: 1, borderTopColor: ink.field },
});
