import { directConnect } from '@/core/session/sessionGlobals';
import { BluetoothSession } from '../../../simulator/bridge/BluetoothSession';
import { type Fault, ModbusDevice } from '../../../simulator/inverter/ModbusDevice';
import { type Random, randomOf } from '../../../simulator/inverter/randomOf';
import { RegisterBank } from '../../../simulator/inverter/registerBank';
import { registerAddressMap } from '../protocol/registerAddressMap';
import { connectAndBound, stopConnect } from './bleClient';
import { LinkError } from './DeviceLink';
import { readDirect, writeDirect } from './directFields';
import { closeTcp } from './TcpClient';

/** More of them find more: LINK_RUNS=5000 npx jest linkFaults */
const runs = Number(process.env.LINK_RUNS ?? 150);

type Fate = 'arrives' | 'is lost' | 'arrives, but counts as failed';

/** What lies between the client and the device. */
const mockAir = {
  device: undefined as unknown as ModbusDevice,
  /** Bytes that come before those of the device. */
  noise: (): number[] => [],
  fateOfRequest: (): Fate => 'arrives',
  /** Lets no request through any more, until the next connection. */
  isDeaf: false,
};

jest.mock('@/platform/log', () => ({ createLog: () => ({ info() {}, warn() {} }) }));
jest.mock('@/core/session/StorageUtils', () => ({}));
jest.mock('@/core/toast/Toast', () => ({}));
jest.mock('@/platform/random', () => ({}));
jest.mock('@/api/httpClient', () => ({}));
jest.mock('@/platform/tcp', () => jest.requireActual('@/platform/tcp.web'));
jest.mock('@/platform/bluetooth', () => jest.requireActual('@/platform/bluetooth.web'));
jest.mock('@/platform/deskBridge.web', () => ({
  openBridge: (service: string) => (service === 'tcp' ? mockTcpBridge() : mockBluetoothBridge()),
}));

const soon = (then: () => void) => void setTimeout(then, 5);

/** The bridge between a browser and the device, without a network. */
function mockTcpBridge() {
  let isOpen = true;
  mockAir.isDeaf = false;
  const end = () => {
    isOpen = false;
    mockAir.device.leave(line);
  };
  const socket = {
    onmessage(_: { data: unknown }) {},
    onclose(_: object) {},
    send: (bytes: Uint8Array) =>
      soon(() => isOpen && !mockAir.isDeaf && mockAir.fateOfRequest() !== 'is lost' && receive(bytes)),
    close: end,
  };
  const line = {
    send(bytes: Uint8Array) {
      for (const part of [mockAir.noise(), bytes]) {
        soon(() => socket.onmessage({ data: Uint8Array.from(part).buffer }));
      }
    },
    cut: () =>
      soon(() => {
        if (isOpen) socket.onclose({ code: 1000 });
        end();
      }),
  };
  const receive = mockAir.device.listen(line);
  soon(() => socket.onmessage({ data: 'open' }));
  return socket;
}

function mockBluetoothBridge() {
  const failed = new Set<unknown>();
  const tell = (message: object) => soon(() => socket.onmessage({ data: JSON.stringify(message) }));
  const advertiser = {
    id: device.id,
    name: device.name,
    get device() {
      return mockAir.device;
    },
  };
  const session = new BluetoothSession({ isOn: true, devices: [advertiser] }, (message) => {
    if (failed.has(message.call)) return;
    if (message.event === 'bytes') tell({ ...message, bytes: mockAir.noise() });
    tell(message);
  });
  const socket = {
    onopen() {},
    onmessage(_: { data: unknown }) {},
    send(text: string) {
      const { call, method } = JSON.parse(text);
      if (method === 'connect') mockAir.isDeaf = false;
      const fate = method === 'write' ? mockAir.fateOfRequest() : 'arrives';
      if (method === 'write' && mockAir.isDeaf) return;
      if (fate !== 'is lost') soon(() => void session.handle(text));
      if (fate === 'arrives') return;
      failed.add(call);
      tell({ call, error: 'not written' });
    },
  };
  soon(() => socket.onopen());
  return socket;
}

const device = { id: 'a', name: 'A110240000130045' };

/** Fields of equal length: a late answer to one could pass for the next. */
const alike = ['WorkStatus', 'deviceRole', 'antiRefluxState', 'CommunicationMode'] as const;
const written = ['workMode', 'upPowerPct', 'batteryMode'] as const;
const refused = 'MeterStatus';
const addressOf = (name: keyof typeof registerAddressMap) => Number(registerAddressMap[name]);

const held: Record<string, unknown> = {
  ...Object.fromEntries(alike.map((name) => [name, addressOf(name) % 9973])),
  SN: device.name,
  DeviceSN: 'A110240000641025',
  [refused]: null,
};

function startDevice(): RegisterBank {
  const bank = new RegisterBank(device.name);
  for (const name of [...alike, 'DeviceSN'] as const) bank.set(addressOf(name), held[name] as number | string);
  bank.refuse(addressOf(refused));
  mockAir.device = new ModbusDevice(bank);
  return bank;
}

/** Lets time pass until a promise is settled; one that never is fails the test. */
async function ended<Result>(promise: Promise<Result>): Promise<Result> {
  let isOver = false;
  const end = () => {
    isOver = true;
  };
  promise.then(end, end);
  const latest = Date.now() + 300_000;
  while (!isOver) {
    if (Date.now() > latest) throw new Error('a request without an end');
    await jest.advanceTimersToNextTimerAsync();
  }
  return promise;
}

const connect = () => ended(new Promise((resolve) => connectAndBound(device, resolve, resolve)));
const pick = <Item>(random: Random, list: readonly Item[]) => list[random.upTo(list.length - 1)];

/** One request, cancelled now and then. Gives whether it had an answer, which then has to be true. */
async function request(random: Random, bank: RegisterBank): Promise<boolean> {
  const control = new AbortController();
  if (!random.upTo(7)) setTimeout(() => control.abort(), random.upTo(4000));
  const options = { signal: control.signal };
  try {
    if (random.upTo(2)) {
      const name = pick(random, pick(random, [alike, alike, ['SN', 'DeviceSN'], [refused]]));
      expect(await readDirect([name], options)).toEqual({ [name]: held[name] });
    } else {
      const [name, value] = [pick(random, written), random.upTo(30_000)];
      const outcomes = await writeDirect({ [name]: value }, options);
      expect([outcomes, bank.value(addressOf(name))]).toEqual([{ [name]: 'written' }, value]);
    }
    return true;
  } catch (error) {
    if (error instanceof LinkError) return false;
    throw error;
  }
}

/** Not "twice": only a further frame after each answer could tell the second copy from the next answer. */
const faults: Fault[] = ['drop', 'delay', 'split', 'join', 'badCrc', 'cut'];

function letThingsGoWrong(random: Random): void {
  const fault = pick(random, faults);
  // One late answer holds up the next ones: if all were late, they would never catch up.
  const every = fault === 'delay' ? 6 : 1 + random.upTo(1);
  mockAir.device.faults = random.upTo(1) ? { [fault]: every } : {};
  mockAir.device.delayTime = random.upTo(15_000);
  mockAir.noise = () => (random.upTo(9) ? [] : random.bytes(random.upTo(12)));
  mockAir.fateOfRequest = () =>
    random.upTo(9) ? 'arrives' : pick(random, ['is lost', 'arrives, but counts as failed'] as const);
}

function letAllBeWell(): void {
  mockAir.device.faults = {};
  mockAir.noise = () => [];
  mockAir.fateOfRequest = () => 'arrives';
}

async function runSession(random: Random): Promise<boolean[]> {
  const bank = startDevice();
  const answers: boolean[] = [];
  for (let step = 0; step < 10; step++) {
    await connect();
    letThingsGoWrong(random);
    const requests = Array.from({ length: 1 + random.upTo(2) }, () => request(random, bank));
    answers.push(...(await ended(Promise.all(requests))));
    if (!random.upTo(9)) setTimeout(() => mockAir.device.hangUp(), random.upTo(2000));
    if (!random.upTo(2)) await jest.advanceTimersByTimeAsync(random.upTo(10_000));
  }
  letAllBeWell();
  await jest.advanceTimersByTimeAsync(300_000);
  await connect();
  expect(await ended(readDirect(['deviceRole']))).toEqual({ deviceRole: held.deviceRole });

  mockAir.isDeaf = true;
  await expect(ended(readDirect(['SN']))).rejects.toThrow('no answer');
  expect(await ended(readDirect(['SN']))).toEqual({ SN: device.name });
  await ended(stopConnect(device.id));
  closeTcp();
  return answers;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each(['TCP', 'Bluetooth'])(
  `${runs} sessions over %s with random faults: no wrong value, no false success, no request without an end`,
  async (link) => {
    Object.assign(directConnect, { isTcp: link === 'TCP', sn: device.name });
    const answers: boolean[] = [];
    for (let seed = 0; seed < runs; seed++) {
      try {
        answers.push(...(await runSession(randomOf(seed))));
      } catch (error) {
        throw new Error(`session ${seed}: ${(error as Error).message}`);
      }
    }
    const good = answers.filter(Boolean).length;
    expect(good).toBeGreaterThan(answers.length / 2);
    expect(good).toBeLessThan(answers.length);
  },
  60_000 + 100 * runs,
);
