import { Platform } from 'react-native';
import UdpSockets from 'react-native-udp';
import WifiManager from 'react-native-wifi-reborn';
import type { OpenUdp } from './udp.types';

/** A datalogger's access point has no internet: without this Android would ask in the mobile network. */
async function routeThroughWifi(isOn: boolean): Promise<void> {
  if (Platform.OS === 'android') await WifiManager.forceWifiUsageWithOptions(isOn, { noInternet: true });
}

export const openUdp: OpenUdp = async (port, { onMessage, onError }) => {
  await routeThroughWifi(true);
  const socket = UdpSockets.createSocket({ type: 'udp4', reusePort: true });
  socket.on('error', onError);
  try {
    await new Promise<void>((resolve, reject) => {
      socket.bind(port, (error?: Error) => (error ? reject(error) : resolve()));
    });
  } finally {
    // A bound socket stays with its network; everything opened later is free again.
    await routeThroughWifi(false);
  }
  socket.setBroadcast(true);
  socket.on('message', (message: Uint8Array) => onMessage(new TextDecoder().decode(message)));
  return {
    send: (text, toPort, host) => socket.send(text, undefined, undefined, toPort, host),
    close: () => void socket.close(),
  };
};
