import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { NearbyDevices } from '@/components/bluetooth/NearbyDevices';
import { useBluetoothFinder } from '@/components/bluetooth/useBluetoothFinder';
import { DeviceTiles } from '@/components/devices/DeviceTiles';
import { Card } from '@/components/kit/Card';
import { LoadingOverlay } from '@/components/kit/LoadingOverlay';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { FoundDevice } from '@/device/link/bleClient';
import { has } from '@/theme/has';
import { ink } from '@/theme/ink';

const tiles = [
  { type: 'INVERTER', category: 'GRID_INVERTER', title: 'device.inverter', isOffered: true },
  { type: 'SMART_DEVICE_METER', category: 'SMART_DEVICE_METER', title: 'device.smartMeter', isOffered: true },
  { type: 'SMART_DEVICE_COLLECTOR', category: 'SMART_DEVICE_COLLECTOR', title: 'device.collector', isOffered: true },
  { type: 'CHARGING_STATION', category: 'CHARGING_STATION', title: 'device.charging', isOffered: has('addsChargers') },
  { type: 'CAPTURE_RODS', category: 'CAPTURE_RODS', title: 'realtime.rmd.RMD', isOffered: has('addsDataloggers') },
] as const;

/** Ways for a device to join a station: nearby it is set up by Bluetooth, others are added by hand. */
export default function AddCaptureRods() {
  const { t } = useI18nFormat();
  const station = usePageParams('/station/device/scanCaptureRods');
  const finder = useBluetoothFinder();
  const isFound = finder.devices.length > 0;
  const [searchHeight, setSearchHeight] = useState<number>();

  const connect = async (found: FoundDevice) => {
    if ((await finder.connect(found)) !== 'connected') return;
    const device = { id: found.id, name: found.name };
    navigate('/station/device/communicationMethod', { device, stationId: station.stationId, from: station.from });
  };

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <ScrollView
          nestedScrollEnabled
          onLayout={({ nativeEvent }) => !isFound && setSearchHeight(nativeEvent.layout.height)}
          // As high as the search before it: what stands below stays in its place while devices turn up.
          style={isFound && { height: searchHeight }}
          contentContainerStyle={styles.nearby}
        >
          <NearbyDevices finder={finder} hint={t('captureRods.noDeviceTip')} onChoose={connect} />
        </ScrollView>
        <Card contentStyle={styles.card}>
          <Text role="heading" style={styles.title}>
            {t('captureRods.addDevicesManually')}
          </Text>
          <DeviceTiles
            tiles={tiles
              .filter(({ isOffered }) => isOffered)
              .map(({ type, category, title }) => ({
                key: type,
                category,
                title: t(title),
                onPress: () => navigate('/station/device/add', { ...station, type }),
              }))}
          />
        </Card>
      </ScrollView>
      {/* The header stays free: whoever does not want to wait goes back. */}
      {finder.isConnecting && <LoadingOverlay maskStyle={myStyleSheet.absoluteFillObject} />}
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1 },
  content: { padding: 16, gap: 16 },
  nearby: { flexGrow: 1 },
  card: { gap: 12 },
  title: { fontSize: 16, lineHeight: 24, fontWeight: '600', color: ink.strong },
});
