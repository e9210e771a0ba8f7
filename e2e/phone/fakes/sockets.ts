import { createSocket, type Socket as UdpSocket } from 'node:dgram';
import { connect, Socket } from 'node:net';
import { DeviceEventEmitter, Platform } from 'react-native';
import { settings } from '@/core/config/settings';
import { outside, phone } from './outside';

const emit = (name: string, event: object) => DeviceEventEmitter.emit(name, event);
const toBytes = (base64: string) => Buffer.from(base64, 'base64');

/** An inverter answers where the client looks for one by default, and where it says it is; elsewhere is nothing. */
const portOf = (host: string) =>
  [settings.DEVICE_HOST, '127.0.0.1'].includes(host) ? outside().devices.inverters[0].port : 1;

/** There nobody is who could refuse: connecting takes for ever. */
const nowhere = '192.0.2.99';

const tcp = new Map<number, Socket>();

export const TcpSockets = {
  addListener() {},
  removeListeners() {},
  connect(id: number, host: string, port: number, options: { interface?: 'wifi' }) {
    if (options.interface && !phone.hasWifi) throw new Error('The package crashes without a Wi-Fi');
    if (options.interface) phone.isBoundToWifi = true;
    const socket = host === nowhere ? new Socket() : connect(portOf(host), '127.0.0.1');
    tcp.set(id, socket);
    socket.on('connect', () => {
      const connection = {
        localAddress: '127.0.0.1',
        localPort: socket.localPort,
        remoteAddress: host,
        remotePort: port,
      };
      emit('connect', { id, connection });
    });
    socket.on('data', (bytes) => emit('data', { id, data: bytes.toString('base64') }));
    socket.on('error', (error) => emit('error', { id, error: error.message }));
    socket.on('close', () => emit('close', { id, error: false }));
  },
  write(id: number, base64: string, msgId: number) {
    tcp.get(id)?.write(toBytes(base64));
    emit('written', { id, msgId });
  },
  end: (id: number) => tcp.get(id)?.end(),
  destroy: (id: number) => tcp.get(id)?.destroy(),
};

type Callback = (error: Error | null, value?: unknown) => void;
const udp = new Map<number, UdpSocket>();

export const UdpSockets = {
  createSocket(id: number) {
    const socket = createSocket('udp4');
    udp.set(id, socket);
    socket.on('message', (bytes, { address, port }) =>
      emit(`udp-${id}-data`, { data: bytes.toString('base64'), address, port, ts: '0' }),
    );
  },
  bind: (id: number, port: number, address: string, _options: object, callback: Callback) =>
    udp.get(id)?.bind(0, '127.0.0.1', () => callback(null, { address, port })),
  setBroadcast: (_id: number, _flag: boolean, callback: Callback) => callback(null),
  send(id: number, base64: string, _port: number, address: string, callback: Callback) {
    phone.datagrams.push(address);
    udp.get(id)?.send(toBytes(base64), outside().devices.discovery.port, '127.0.0.1', callback);
  },
  close(id: number, callback: Callback) {
    udp.get(id)?.close();
    callback(null);
  },
};

export const WifiManager = {
  getCurrentWifiSSID: async () => 'Home',
  ...(Platform.OS === 'android' && {
    isEnabled: async () => phone.hasWifi,
    loadWifiList: async () => [{ SSID: 'Home', level: -50 }],
    async forceWifiUsageWithOptions(isForced: boolean) {
      // The package waits for a Wi-Fi, however long it takes.
      if (isForced && !phone.hasWifi) await new Promise(() => {});
      phone.isBoundToWifi = isForced;
    },
  }),
};
