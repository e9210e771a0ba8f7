import { openBridge } from './deskBridge.web';
import type { OpenTcp } from './tcp.types';

export const openTcp: OpenTcp = ({ host, port }, { onBytes, onClose }) => {
  const socket = openBridge('tcp', { host, port: String(port) });
  let isOver = false;
  let connected = () => {};
  const connection = new Promise<void>((resolve) => {
    connected = resolve;
  });
  socket.onmessage = ({ data }) => {
    // The one text says that the bridge has reached the device.
    if (!(data instanceof ArrayBuffer)) connected();
    else if (!isOver) onBytes(new Uint8Array(data));
  };
  socket.onclose = ({ code, reason }) => {
    if (isOver) return;
    isOver = true;
    onClose(code === 1000 ? undefined : new Error(reason || `bridge closed with ${code}`));
  };
  return {
    write: (bytes) => void connection.then(() => !isOver && socket.send(Uint8Array.from(bytes))),
    destroy() {
      isOver = true;
      socket.close();
    },
  };
};
