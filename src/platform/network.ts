import { addEventListener, configure, fetch, type NetInfoWifiState } from '@react-native-community/netinfo';
import type { Network } from './network.types';

// Whether the internet answers is not asked for: the library would call a stranger's server every minute to find out.
configure({ useNativeReachability: false, reachabilityShouldRun: () => false });

async function getWifi(): Promise<{ address: string; mask: string | null } | null> {
  // Asks for the Wi-Fi by name: at a datalogger's access point, which has no internet, phones go online by cellular.
  const { details } = (await fetch('wifi')) as NetInfoWifiState;
  const address = details?.ipAddress;
  return address && address !== '0.0.0.0' ? { address, mask: details.subnet } : null;
}

/** The phone's own address in its Wi-Fi network, or null. */
export const getIpAddress = async (): Promise<string | null> => (await getWifi())?.address ?? null;

/** The address that reaches everybody in the phone's Wi-Fi network, or null. */
export async function getBroadcastAddress(): Promise<string | null> {
  const wifi = await getWifi();
  if (!wifi?.mask) return null;
  const mask = wifi.mask.split('.').map(Number);
  return wifi.address
    .split('.')
    .map((part, index) => Number(part) | (255 - mask[index]))
    .join('.');
}

export async function getNetwork(): Promise<Network> {
  const [state, wifiAddress] = await Promise.all([fetch(), getIpAddress()]);
  return { isConnected: state.isConnected !== false, isWifi: wifiAddress !== null, type: state.type };
}

/** Tells the state at once and after each change, until the returned function is called. */
export function subscribe(listener: (network: Network) => void): () => void {
  let active = true;
  const tell = async () => {
    const network = await getNetwork();
    if (active) listener(network);
  };
  const stop = addEventListener(() => void tell());
  return () => {
    active = false;
    stop();
  };
}
