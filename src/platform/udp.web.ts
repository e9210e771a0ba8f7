import { openBridge } from './deskBridge.web';
import type { OpenUdp } from './udp.types';

/** The bridge hands every datagram to the simulated devices, whatever port and address it is meant for. */
export const openUdp: OpenUdp = (_port, { onMessage, onError }) =>
  new Promise((resolve, reject) => {
    const socket = openBridge('udp');
    let isClosed = false;
    socket.onopen = () =>
      resolve({
        send: (text) => socket.send(text),
        close() {
          isClosed = true;
          socket.close();
        },
      });
    socket.onmessage = ({ data }) => {
      if (!isClosed) onMessage(data);
    };
    socket.onclose = () => {
      const error = new Error('bridge closed');
      reject(error);
      if (!isClosed) onError(error);
    };
  });
