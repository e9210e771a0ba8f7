import { Platform } from 'react-native';
import WifiManager from 'react-native-wifi-reborn';
import { getIpAddress } from './network';

/**
 * A datalogger's access point has no internet, so Android would look for it in the mobile network. This sends all that
 * the app opens from now on through the Wi-Fi, or frees it again; what is open stays with its network.
 */
export async function routeThroughWifi(isOn: boolean): Promise<void> {
  if (Platform.OS !== 'android') return;
  // The library would wait until there is one.
  if (isOn && !(await getIpAddress())) throw new Error('The phone is in no Wi-Fi');
  await WifiManager.forceWifiUsageWithOptions(isOn, { noInternet: true });
}
