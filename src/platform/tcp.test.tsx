import { EventEmitter } from 'node:events';
import { openTcp } from './tcp';

const mockSocket = Object.assign(new EventEmitter(), { write: jest.fn(), destroy: jest.fn() });
jest.mock('react-native-tcp-socket', () => ({ createConnection: () => mockSocket }));
jest.mock('./network', () => ({ getIpAddress: async () => '192.168.1.7' }));
jest.mock('./wifiRoute', () => ({ routeThroughWifi: async () => {} }));

test('what was under way when a connection was closed is not taken for an answer to the next one', async () => {
  const received = jest.fn();
  const socket = openTcp({ host: '192.0.2.1', port: 5743 }, { onBytes: received, onClose() {} });
  await new Promise(process.nextTick);
  mockSocket.emit('data', Uint8Array.of(1));
  socket.destroy();
  mockSocket.emit('data', Uint8Array.of(2));
  expect(received.mock.calls).toEqual([[Uint8Array.of(1)]]);
});
