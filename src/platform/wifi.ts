import { Platform } from 'react-native';
import WifiManager from 'react-native-wifi-reborn';
import type { WifiNetwork } from './wifi.types';

const isAndroid = Platform.OS === 'android';

/** iOS does not tell: there it counts as switched on. */
export const isEnabled = async (): Promise<boolean> => !isAndroid || WifiManager.isEnabled();

/** The networks near the phone; iOS tells none. Needs the permission "location". */
export async function getNetworks(): Promise<WifiNetwork[]> {
  const networks = isAndroid ? await WifiManager.loadWifiList() : [];
  return networks.map(({ SSID, level }) => ({ ssid: SSID, dBm: level }));
}

/** The name of the network that the phone is on, or null. Needs the permission "location". */
export const getCurrentNetwork = (): Promise<string | null> => WifiManager.getCurrentWifiSSID().catch(() => null);
