import { View } from 'react-native';
import { TitledCard } from '@/components/cards/TitledCard';
import { DeviceListItem } from '@/components/devices/DeviceListItem';
import type { StationDeviceItem } from '@/components/devices/stationDeviceItem';
import { Empty } from '@/components/kit/Empty';
import { StateView } from '@/components/state/StateView';
import type { Fetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

/** The devices that reach the cloud through another one. */
export function SubDevicesCard({ devices }: { devices: Fetched<StationDeviceItem[]> }) {
  const { t } = useI18nFormat();
  return (
    <TitledCard title={t('inverter.subDevice')}>
      <StateView isCard of={devices} empty={<Empty text={t('device.nofindChild')} />}>
        {(rows) =>
          rows.map((device, place) => (
            <View key={device.id} style={place > 0 && styles.line}>
              <DeviceListItem data={device} isShare />
            </View>
          ))
        }
      </StateView>
    </TitledCard>
  );
}

const styles = myStyleSheet.create({
  line: { borderTopWidth: 1, borderTopColor: ink.field },
});
