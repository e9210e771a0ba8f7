import UdpSockets from 'react-native-udp';
import type { OpenUdp } from './udp.types';
import { routeThroughWifi } from './wifiRoute';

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
