import WebSocket from 'ws';
import { settings } from '@/core/config/settings';
import { directConnect } from '@/core/session/sessionGlobals';
import { connectAndBound, currentDevice, scanDevices, stopConnect, stopScan } from '@/device/link/bleClient';
import { readFields, writeFields } from '@/device/link/fields';
import { linkLostDialogs } from '@/device/link/linkLost';
import { closeTcp, setTarget, TcpClient } from '@/device/link/TcpClient';
import { ByteUtil } from '@/device/protocol/ByteUtil';
import { openUdp } from '@/platform/udp.web';
import { emails } from '../plant/emails';
import { type Simulator, startSimulator } from '../server';

// The client as it runs in a browser, against real sockets.
jest.mock('@/platform/tcp', () => jest.requireActual('@/platform/tcp.web'));
jest.mock('@/platform/bluetooth', () => jest.requireActual('@/platform/bluetooth.web'));
jest.mock('@/platform/log', () => ({ createLog: () => ({ info() {}, warn() {}, error() {} }) }));
jest.mock('@/core/config/settings', () => ({
  settings: { ...jest.requireActual('@/core/config/settings.json'), POLL_PAUSE_FACTOR: '0.01' },
}));
jest.mock('@/platform/random', () => ({ timeUuid: () => 'command-1' }));
jest.mock('@/core/session/StorageUtils', () => ({}));
jest.mock('@/core/toast/Toast', () => ({}));

const mockCloud = { url: '', token: '' };

jest.mock('@/api/httpClient', () => ({
  __esModule: true,
  default: async ({ url, method, data }: { url: string; method?: string; data?: unknown }) => {
    const reply = await fetch(`${mockCloud.url}/gen2api${url}`, {
      method: method?.toUpperCase(),
      headers: { token: mockCloud.token, 'Content-Type': 'application/json' },
      body: data === undefined ? undefined : JSON.stringify(data),
    });
    const { successful, body, info } = await reply.json();
    if (!successful) throw info.description;
    return body;
  },
}));

const loginFields = ['SN', 'firmwareVersion', 'internalFirmwareVersion', 'antiRefluxState', 'deviceRole'];
const homeFields = [
  ...['firmwareVersion', 'MeterStatus', 'PmeterTotal', 'PpvInput', 'batteryCommState', 'safetySetting', 'upPowerPct'],
  ...['Battery_P', 'systemRatedPower', 'SOC', 'workMode', 'connectionUnbalanceOut', 'batteryMode', 'DeviceSN'],
  ...['ModuleFirmwareVersionMain', 'ModuleFirmwareVersionInner', 'CommunicationModule', 'DeviceCheckCode', 'BleMac'],
  'CaptureRodsIP',
];
const serial = 'A110240000130045';

let simulator: Simulator;
let pageOrigin: string;

beforeAll(async () => {
  simulator = await startSimulator({ port: 0, devicePort: 0, quiet: true });
  const { url, cloud, plant } = simulator;
  const owner = plant.accounts.find(({ email }) => email === emails.owner)!;
  Object.assign(mockCloud, { url, token: cloud.session.logIn(owner.id) });
  pageOrigin = url;
  Object.assign(settings, { DESK_BRIDGE: url });
  globalThis.WebSocket = class extends WebSocket {
    constructor(address: string) {
      super(address, { origin: pageOrigin });
      this.on('error', () => {});
    }
  } as unknown as typeof globalThis.WebSocket;
  setTarget({ host: '127.0.0.1', port: 5743 });
  linkLostDialogs.tcp = jest.fn();
});

afterEach(() => {
  closeTcp();
  pageOrigin = mockCloud.url;
  Object.assign(directConnect, { isTcp: true, httpLogin: false, sn: serial });
});

afterAll(() => simulator.close());

test('over TCP: what the login and the home page read', async () => {
  expect(await readFields(loginFields)).toMatchObject({ SN: serial, deviceRole: 0 });
  const values = await readFields(homeFields);
  expect(Object.keys(values).sort()).toEqual([...homeFields].sort());
  expect(Object.values(values)).not.toContain(null);
});

test('what is written over the link is read through the cloud, and the other way round', async () => {
  expect(await writeFields({ workMode: 258 })).toEqual({ workMode: 'written' });
  directConnect.httpLogin = true;
  expect(await readFields(['workMode'])).toMatchObject({ SN: serial, workMode: 258 });
  expect(await writeFields({ workMode: 257 })).toEqual({ workMode: 'written' });
  directConnect.httpLogin = false;
  expect(await readFields(['workMode'])).toEqual({ workMode: 257 });
});

test('a datalogger tells its networks in plain text', async () => {
  const query = new ByteUtil().str2UintByteArray('Query Module Router Info?');
  const text = await new Promise((updateHandler) => TcpClient('WIFI', query, { updateHandler }));
  expect(text).toMatch(/^WiFi:1,Home,80/);
});

test('a broadcast finds the modules', async () => {
  const replies: string[] = [];
  let hearBoth = () => {};
  const heardBoth = new Promise<void>((resolve) => {
    hearBoth = resolve;
  });
  const socket = await openUdp(4321, { onMessage: (text) => replies.push(text) === 2 && hearBoth(), onError() {} });
  socket.send('Query PV Inverter Module Info?', 5743, '255.255.255.255');
  await heardBoth;
  socket.close();
  expect(replies.slice(0, 2).map((reply) => reply.split(',')[3])).toEqual(['IP:127.0.0.1', 'IP:127.0.0.2']);
});

test('over Bluetooth: found by its serial, connected, read in many notifications, and lost', async () => {
  const found = await new Promise<Parameters<typeof connectAndBound>[0]>((resolve) => {
    scanDevices(
      (add) =>
        add([])
          .filter(({ name }) => name === serial)
          .map(resolve) as never,
    );
  });
  await new Promise<void>((resolve) => stopScan(resolve));
  await new Promise((resolve, reject) => connectAndBound(found, resolve, reject, true));
  expect(currentDevice).toMatchObject({ name: serial, deviceType: expect.any(String) });

  directConnect.isTcp = false;
  const lists = Array.from({ length: 2 }, (_, i) => `CaptureRodsWiFiList${i + 1}`);
  expect(Object.keys(await readFields([...loginFields, ...lists]))).toEqual(expect.arrayContaining(lists));

  const lost = new Promise<void>((resolve) => {
    linkLostDialogs.bluetooth = resolve;
  });
  for (const { device } of simulator.devices.air.devices) device?.hangUp();
  await lost;
  await expect(readFields(['SN'])).rejects.toThrow('lost');
  await stopConnect(found.id);
});

test.each([
  ['a page of another site', 'http://evil.example', '127.0.0.1'],
  ['a target that is no simulated device', undefined, '192.168.1.1'],
])('the bridge is closed to %s', async (_who, origin, host) => {
  pageOrigin = origin ?? mockCloud.url;
  setTarget({ host, port: 5743 });
  await expect(readFields(['SN'])).rejects.toThrow('lost');
  expect(linkLostDialogs.tcp).toHaveBeenCalled();
});
