import { settings } from '@/core/config/settings';

/** `npm start` serves client and bridge from one place; `npm run dev` serves the client from a place of its own. */
const usualBridge = () => (__DEV__ ? 'http://localhost:8080' : window.location.origin);

/** A browser reaches sockets and Bluetooth through the program that serves it on the desk. */
export function openBridge(service: 'tcp' | 'udp' | 'bluetooth', query: Record<string, string> = {}): WebSocket {
  const bridge = (settings.DESK_BRIDGE || usualBridge()).replace(/^http/, 'ws');
  const socket = new WebSocket(`${bridge}/bridge/${service}?${new URLSearchParams(query)}`);
  socket.binaryType = 'arraybuffer';
  return socket;
}
