import { createSocket } from 'node:dgram';
import { type AddressInfo, createServer } from 'node:net';
import { ModbusDevice } from './ModbusDevice';
import type { RegisterBank } from './registerBank';

const loopback = '127.0.0.1';
const discoveryQuery = 'Query PV Inverter Module Info?';

export interface Inverter {
  device: ModbusDevice;
  port: number;
  stop(): Promise<void>;
}

/** Serves a register bank over TCP. Port 0 takes any free one. */
export async function startInverter(bank: RegisterBank, port = 5743): Promise<Inverter> {
  const device = new ModbusDevice(bank);
  const server = createServer((socket) => {
    if (bank.isRestarting) return socket.destroy();
    const line = {
      send: (bytes: Uint8Array) => void (socket.writable && socket.write(bytes)),
      cut: () => socket.destroySoon(),
    };
    socket.on('data', device.listen(line));
    socket.on('error', () => socket.destroy());
    return socket.on('close', () => device.leave(line));
  });
  await new Promise<void>((resolve, reject) => {
    server.on('error', reject);
    server.listen(port, loopback, resolve);
  });
  return {
    device,
    port: (server.address() as AddressInfo).port,
    stop: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        device.hangUp();
      }),
  };
}

export interface Discovery {
  port: number;
  stop(): Promise<void>;
}

/** Answers the broadcast by which the client looks for communication modules. */
export async function startDiscovery(replies: string[], port = 5743): Promise<Discovery> {
  const socket = createSocket({ type: 'udp4', reuseAddr: true });
  socket.on('message', (message, sender) => {
    if (message.toString() !== discoveryQuery) return;
    for (const reply of replies) socket.send(reply, sender.port, sender.address);
  });
  await new Promise<void>((resolve, reject) => {
    socket.on('error', reject);
    socket.bind(port, loopback, resolve);
  });
  return {
    port: socket.address().port,
    stop: () => new Promise((resolve) => socket.close(() => resolve())),
  };
}
