import { Platform } from 'react-native';
import Tcp from 'react-native-tcp-socket';
import { getIpAddress } from './network';
import type { OpenTcp } from './tcp.types';
import { toError } from './toError';
import { routeThroughWifi } from './wifiRoute';

type Socket = ReturnType<typeof Tcp.createConnection>;

/**
 * A datalogger's access point has no internet: unless told, Android would go through the mobile network. To be told so
 * without a Wi-Fi would crash the socket library.
 */
async function route(): Promise<{ interface?: 'wifi' }> {
  return Platform.OS === 'android' && (await getIpAddress()) ? { interface: 'wifi' } : {};
}

/** The socket library leaves the whole app bound to the Wi-Fi: the cloud would be out of reach from then on. */
function freeRoute(): void {
  routeThroughWifi(false).catch(() => {});
}

export const openTcp: OpenTcp = (target, { onBytes, onClose }) => {
  let socket: Socket | undefined;
  let isOver = false;

  const end = (error?: Error) => {
    if (isOver) return;
    isOver = true;
    onClose(error);
  };

  const connected = route().then(
    (options) =>
      new Promise<void>((resolve) => {
        if (isOver) return;
        socket = Tcp.createConnection({ ...target, ...options }, () => resolve());
        for (const event of ['connect', 'error'] as const) socket.once(event, freeRoute);
        socket.on('data', (data) => {
          if (!isOver) onBytes(typeof data === 'string' ? new TextEncoder().encode(data) : data);
        });
        socket.on('error', (problem) => end(toError(problem)));
        socket.on('close', () => end());
      }),
  );

  return {
    write: (bytes) => void connected.then(() => !isOver && socket?.write(bytes)),
    destroy() {
      isOver = true;
      if (!socket) return;
      socket.destroy();
      // While it is still connecting, neither of its two events comes.
      freeRoute();
    },
  };
};
