import { createSocket } from 'node:dgram';
import type { IncomingMessage, Server } from 'node:http';
import { connect } from 'node:net';
import { type WebSocket, WebSocketServer } from 'ws';
import { type BluetoothAir, BluetoothSession } from './BluetoothSession';

export interface BridgeOptions {
  /** Which local port stands for which "host:port" of the client. Nothing else can be reached. */
  targets: Record<string, number>;
  discoveryPort: number;
  bluetooth: BluetoothAir;
}

const loopback = '127.0.0.1';
const ownPages = /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/;
const ownMachine = /^(::1|(::ffff:)?127\.\d+\.\d+\.\d+)$/;

/** Any page in the browser can reach a local server: only those that this machine serves may use the bridge. */
const isAllowed = ({ headers, socket }: IncomingMessage): boolean =>
  ownPages.test(headers.origin ?? '') && ownMachine.test(socket.remoteAddress ?? '');

const reason = (error: Error) => error.message.slice(0, 120);

function bridgeTcp(client: WebSocket, port: number): void {
  const device = connect(port, loopback, () => client.send('open'));
  device.on('data', (bytes) => client.send(bytes));
  device.on('error', (error) => client.close(1011, reason(error)));
  device.on('close', () => client.close(1000));
  client.on('message', (bytes: Buffer) => device.write(bytes));
  client.on('close', () => device.destroy());
}

function bridgeUdp(client: WebSocket, port: number): void {
  const socket = createSocket('udp4');
  socket.on('message', (message) => client.send(message.toString()));
  socket.on('error', (error) => client.close(1011, reason(error)));
  client.on('message', (message: Buffer) => socket.send(message, port, loopback));
  client.on('close', () => socket.close());
}

function bridgeBluetooth(client: WebSocket, air: BluetoothAir): void {
  const session = new BluetoothSession(air, (message) => client.send(JSON.stringify(message)));
  client.on('message', (message: Buffer) => void session.handle(message.toString()));
  client.on('close', () => session.close());
}

/** Lets the client reach the simulated devices from a browser, which has neither sockets nor Bluetooth of this kind. */
export function startBridge(server: Server, { targets, discoveryPort, bluetooth }: BridgeOptions): void {
  const clients = new WebSocketServer({ noServer: true });
  server.on('upgrade', (request, socket, head) => {
    const { pathname, searchParams } = new URL(request.url ?? '', 'http://localhost');
    if (!pathname.startsWith('/bridge/')) return;
    if (!isAllowed(request)) {
      socket.end('HTTP/1.1 403 Forbidden\r\n\r\n');
      return;
    }
    clients.handleUpgrade(request, socket, head, (client) => {
      const target = `${searchParams.get('host')}:${searchParams.get('port')}`;
      if (pathname === '/bridge/tcp' && Object.hasOwn(targets, target)) bridgeTcp(client, targets[target]);
      else if (pathname === '/bridge/udp') bridgeUdp(client, discoveryPort);
      else if (pathname === '/bridge/bluetooth') bridgeBluetooth(client, bluetooth);
      else client.close(1008, 'unknown target');
    });
  });
}
