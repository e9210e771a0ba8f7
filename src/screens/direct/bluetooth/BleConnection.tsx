import { useEffect, useEffectEvent, useState } from 'react';
import { Platform, ScrollView, View } from 'react-native';
import { NearbyDevices } from '@/components/bluetooth/NearbyDevices';
import { useBluetoothFinder } from '@/components/bluetooth/useBluetoothFinder';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { LoadingOverlay } from '@/components/kit/LoadingOverlay';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { getScanSnType } from '@/device/identity/deviceSnRules';
import type { FoundDevice } from '@/device/link/bleClient';

/** So long a device whose code was scanned may take to turn up. */
const patience = Platform.OS === 'ios' ? 5000 : 10_000;

/** Finds devices by Bluetooth and connects to the chosen one, or by itself to the one whose code was scanned. */
export default function BleConnection() {
  const { t } = useI18nFormat();
  const { sn } = usePageParams('/directConnection/bleConnection');
  const finder = useBluetoothFinder({ isLossTold: true });
  const [isListOffered, offerList] = useState(false);
  const isListShown = !sn || isListOffered;
  const scanned = finder.devices.find(({ name }) => name === sn);
  // Whoever is on the way to the phone's settings comes back to this page.
  const isWaiting = !!sn && !scanned && finder.adapter.state !== 'refused';
  // Only an older device may be out there without Bluetooth.
  const hasOthers = getScanSnType(sn ?? '') === 'INVERTER';
  const hasScanner = !sn && finder.adapter.state === 'on';

  const scan = () => navigate('/directConnection/scanDeviceForFilter');
  useHeader({
    right: hasScanner && <HeaderButton icon="icon_app_scan_24" label={t('device.barCodeScanner')} onPress={scan} />,
  });

  const connect = async (device: FoundDevice) => {
    const outcome = await finder.connect(device);
    if (outcome === 'connected') navigate('/directConnection/userLogin', { from: sn ? 'barcode' : 'bluetooth' });
    else if (outcome === 'failed' && !isListShown) navigate('directConnection/login');
  };

  const connectByItself = useEffectEvent(connect);
  useEffect(() => {
    if (scanned) void connectByItself(scanned);
  }, [scanned]);

  useEffect(() => {
    if (!isWaiting) return;
    const giveUp = () => (hasOthers ? navigate('/directConnection/BarcodeConnectWay') : offerList(true));
    const timer = setTimeout(giveUp, patience);
    return () => clearTimeout(timer);
  }, [isWaiting, hasOthers]);

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <NearbyDevices finder={finder} isListShown={isListShown} hint={sn} onChoose={connect} />
      </ScrollView>
      {/* The header stays free: whoever does not want to wait goes back. */}
      {finder.isConnecting && isListShown && <LoadingOverlay maskStyle={myStyleSheet.absoluteFillObject} />}
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1 },
  content: { padding: 16 },
});
