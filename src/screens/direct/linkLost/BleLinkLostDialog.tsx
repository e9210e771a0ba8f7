import { Platform } from 'react-native';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { connectAndBound, currentDevice, type FoundDevice } from '@/device/link/bleClient';
import { keepBluetoothAlive } from '@/device/link/keepBluetoothAlive';
import { showAlert } from '@/platform/alert';
import { LinkLostDialog } from './LinkLostDialog';
import { useLinkLost } from './useLinkLost';
import { useReconnect } from './useReconnect';

/** Appears when the Bluetooth link of a direct session breaks; on iOS a plain notice that leads back. */
export default function BleLinkLostDialog() {
  const { show, ...link } = useReconnect({
    timeout: 50_000,
    connect({ signal, check, fail }) {
      const connection = connectAndBound(currentDevice as FoundDevice, check, fail, true);
      signal.addEventListener('abort', () => connection.cancel());
    },
    onReconnected: keepBluetoothAlive,
  });

  const tellAndGoBack = async () => {
    const button = { text: i18nFormat('base.affirm'), answer: true };
    await showAlert({
      title: i18nFormat('base.tip'),
      text: i18nFormat('direct.bluetooth.disconnected'),
      buttons: [button],
    });
    link.backToStart();
  };
  useLinkLost('bluetooth', () => (Platform.OS === 'ios' ? void tellAndGoBack() : show()));

  return <LinkLostDialog {...link} />;
}
