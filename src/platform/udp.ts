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
  const neighbours = await getBroadcastAddress();
  return {
    send(text, toPort, host) {
      socket.send(text, undefined, undefined, toPort, host);
      // An iPhone may send what is for everybody by the mobile network.
      if (host === everybody && neighbours) socket.send(text, undefined, undefined, toPort, neighbours);
    },
    close: () => void socket.close(),
  };
};
