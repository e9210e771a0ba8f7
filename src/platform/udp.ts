import { Platform } from 'react-native';
import UdpSockets from 'react-native-udp';
import { getBroadcastAddress } from './network';
import type { OpenUdp } from './udp.types';
import { routeThroughWifi } from './wifiRoute';

const everybody = '255.255.255.255';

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
  // An iPhone may try to send what is for everybody by the mobile network, and closes the socket when that fails.
  const neighbours = Platform.OS === 'ios' ? await getBroadcastAddress() : null;
  return {
    send: (text, toPort, host) =>
      socket.send(text, undefined, undefined, toPort, (host === everybody && neighbours) || host),
    close: () => void socket.close(),
  };
};
