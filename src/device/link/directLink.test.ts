import { directConnect } from '@/core/session/sessionGlobals';
import { ModbusDevice } from '../../../simulator/inverter/ModbusDevice';
import { RegisterBank } from '../../../simulator/inverter/registerBank';
import { dataPackage } from '../firmware/dataPackage';
import { registerAddressMap } from '../protocol/registerAddressMap';
import { readDirect } from './directFields';
import { readFields, writeFields } from './fields';
import { InfoForEveryCmdSend } from './InfoForEveryCmdSend';
import { linkLostDialogs } from './linkLost';
import { ProtocolAndRegister } from './ProtocolAndRegister';
import { sendFirmware } from './sendFirmware';
import { closeTcp, setTarget } from './TcpClient';

const mockDevice = { current: undefined as unknown as ModbusDevice };
const mockLines: string[] = [];

jest.mock('@/platform/log', () => ({
  createLog: () => {
    const keep = (line: string) => mockLines.push(line);
    return { info: keep, warn: keep, error: keep };
  },
}));
jest.mock('@/platform/bluetooth', () => ({}));
jest.mock('@/core/session/StorageUtils', () => ({}));
jest.mock('@/core/toast/Toast', () => ({}));
jest.mock('@/platform/random', () => ({}));
jest.mock('@/api/httpClient', () => ({ __esModule: true, default: async () => ({ 25103: '03E8' }) }));
jest.mock('@/platform/tcp', () => ({
  // A socket that leads straight to the device, with 10 ms each way.
  openTcp: (_target: unknown, { onBytes, onClose }: { onBytes(bytes: Uint8Array): void; onClose(): void }) => {
    let isOpen = true;
    const later = (then: () => void) => void setTimeout(() => isOpen && then(), 10);
    const receive = mockDevice.current.listen({
      send: (bytes) => later(() => onBytes(bytes)),
      cut: () =>
        later(() => {
          isOpen = false;
          onClose();
        }),
    });
    return {
      write: (bytes: Uint8Array) => later(() => receive(bytes)),
      destroy() {
        isOpen = false;
      },
    };
  },
}));

let bank: RegisterBank;
let device: ModbusDevice;

beforeEach(() => {
  jest.useFakeTimers();
  bank = new RegisterBank('A110240000130045', { 10011: 0x05050402, 25103: 1000, 11028: 3200, 50000: 257 });
  device = new ModbusDevice(bank);
  mockDevice.current = device;
  mockLines.length = 0;
  Object.assign(linkLostDialogs, { tcp: jest.fn(), otherDevice: jest.fn() });
  directConnect.sn = '';
});

afterEach(async () => {
  Object.assign(directConnect, { httpLogin: false, sn: '' });
  device.faults = {};
  await outcomeOf(readDirect(['SN'])); // leaves a clean line
  closeTcp();
  jest.useRealTimers();
});

/** Lets time pass until a promise is settled, and gives what became of it. */
async function outcomeOf<Result>(promise: Promise<Result>): Promise<Result | string> {
  let outcome: Result | string | undefined;
  promise.then(
    (result) => {
      outcome = result;
    },
    (error) => {
      outcome = error.message;
    },
  );
  while (outcome === undefined) await jest.advanceTimersByTimeAsync(10);
  return outcome;
}

test('ten minutes with lost and late answers and a cut each minute: no wrong value, no stuck link, every loss told', async () => {
  // Fields of one register each: their answers look alike, so that a late one could pass for the next.
  const names = ['WorkStatus', 'workMode', 'deviceRole', 'antiRefluxState', 'CommunicationMode'] as const;
  const heldBy = (name: (typeof names)[number]) => Number(registerAddressMap[name]) % 9973;
  for (const name of names) bank.set(Number(registerAddressMap[name]), heldBy(name));
  device.faults = { drop: 20, delay: 21 };
  const end = Date.now() + 600_000;
  const cutting = setInterval(() => device.hangUp(), 60_000);
  const outcomes = { good: 0, lost: 0 };

  for (let count = 0; Date.now() < end; count++) {
    const name = names[count % names.length];
    device.delayTime = (count * 1700) % 15_000;
    const values = await outcomeOf(readDirect([name]));
    if (typeof values === 'string') outcomes.lost += 1;
    else {
      outcomes.good += 1;
      expect(values).toEqual({ [name]: heldBy(name) });
    }
  }
  clearInterval(cutting);
  expect(outcomes.good).toBeGreaterThan(300);
  expect(outcomes.lost).toBeGreaterThan(10);
  expect(linkLostDialogs.tcp).toHaveBeenCalledTimes(10);

  device.faults = {};
  expect(await outcomeOf(readDirect(['workMode']))).toEqual({ workMode: heldBy('workMode') });
});

test('an answer that nobody asked for is cleared away before the next request', async () => {
  device.faults = { twice: 1 };
  expect(await outcomeOf(readDirect(['workMode']))).toEqual({ workMode: 257 });
  await jest.advanceTimersByTimeAsync(1000);
  device.faults = {};
  expect(await outcomeOf(readDirect(['upPowerPct']))).toEqual({ upPowerPct: '100.0' });
  expect(device.requests.map((request) => request.slice(0, 12))).toEqual([
    '0103c3500001',
    '010327100008',
    '0103620f0001',
  ]);
});

test('the same answer again takes no further frame, also from a datalogger whose inverter is off', async () => {
  for (const address of [10000, 10011]) bank.refuse(address);
  bank.set(60119, 1);
  for (let count = 0; count < 3; count++) {
    expect(await outcomeOf(readDirect(['NetWorkState']))).toEqual({ NetWorkState: 1 });
  }
  for (let count = 0; count < 3; count++) {
    expect(await outcomeOf(writeFields({ CaptureRodsStartScan: 1 }))).toEqual({ CaptureRodsStartScan: 'written' });
  }
  expect(device.requests).toHaveLength(6);
});

test.each([
  ['leaving the device', () => closeTcp()],
  ['aiming at another one', () => setTarget({ host: '127.0.0.3', port: 502 })],
])('%s ends all requests, told or not, without a word', async (_how, end) => {
  device.faults = { drop: 1 };
  const requests = Promise.allSettled([readDirect(['workMode']), readDirect(['SN']), writeFields({ workMode: 258 })]);
  await jest.advanceTimersByTimeAsync(1000);
  end();
  const reason = expect.objectContaining({ problem: 'cancelled' });
  expect(await requests).toMatchObject([{ reason }, { reason }, { value: {} }]);
  await jest.advanceTimersByTimeAsync(30_000);
  expect(device.requests).toHaveLength(1);
  expect(linkLostDialogs.tcp).not.toHaveBeenCalled();
});

describe('a session whose connection was lost', () => {
  const change = () => writeFields({ workMode: 258 });
  beforeEach(async () => {
    await outcomeOf(readDirect(['SN']));
    directConnect.sn = 'A110240000130045';
    device.hangUp();
    await jest.advanceTimersByTimeAsync(100);
  });

  test('goes on with the same inverter', async () => {
    expect(await outcomeOf(change())).toEqual({ workMode: 'written' });
    expect(linkLostDialogs.tcp).toHaveBeenCalledTimes(1);
    expect(linkLostDialogs.otherDevice).not.toHaveBeenCalled();
  });

  test('ends when another inverter answers at its address, which gets no command', async () => {
    const own = bank;
    mockDevice.current = device = new ModbusDevice(new RegisterBank('A110240000641025', { 50000: 257 }));
    // The first question may get lost on the way: the next one is no less the first.
    device.faults = { drop: 2 };
    for (let attempt = 0; attempt < 4; attempt++) {
      const requests = Promise.all([change(), change(), readFields(['workMode']).catch((error) => error.problem)]);
      expect(await outcomeOf(requests)).toEqual([{}, {}, 'changed']);
    }
    expect(device.requests.every((request) => request.startsWith('010327100008'))).toBe(true);
    expect(linkLostDialogs.otherDevice).toHaveBeenCalled();

    mockDevice.current = new ModbusDevice(own);
    expect(await outcomeOf(change())).toEqual({ workMode: 'written' });
  });
});

test('a silent device is told no later at the tenth try', async () => {
  device.faults = { drop: 1 };
  for (let attempt = 0; attempt < 10; attempt++) {
    const start = Date.now();
    expect(await outcomeOf(readDirect(['SN']))).toBe('no answer');
    expect(Date.now() - start).toBeLessThanOrEqual(10_100);
  }
});

test('no frame asks for more registers than a device may tell at once', async () => {
  const all = Object.entries(registerAddressMap).filter(([, address]) => address >= '62900' && address < '63028');
  expect(Object.values(await outcomeOf(readDirect(all.map(([name]) => name))))).not.toContain(null);
  expect(device.requests.map((request) => Number.parseInt(request.slice(8, 12), 16))).toEqual([125, 3]);
});

const session = () => new ProtocolAndRegister();

/** Calls of a handler as they came: what it was given, and whether it was the last time. */
function handlerCalls() {
  const calls: [Record<string, unknown>, boolean][] = [];
  return { calls, handler: (result: object) => void calls.push([{ ...result }, InfoForEveryCmdSend.finished]) };
}

test('a read with a handler: neighbours in one frame, a call after each answer, all values in the last', async () => {
  const { calls, handler } = handlerCalls();
  session().prepare03Cmds(['firmwareVersion', 'internalFirmwareVersion', 'SN', 'no such field'], handler);
  await jest.advanceTimersByTimeAsync(1000);
  expect(device.requests.map((request) => request.slice(0, 12))).toEqual(['010327100008', '0103271b0004']);
  expect(calls).toEqual([
    [{ SN: 'A110240000130045' }, false],
    [{ SN: 'A110240000130045', firmwareVersion: 0x05050402, internalFirmwareVersion: 0 }, true],
  ]);

  // Later requests still know the firmware, until another device answers.
  session().prepare03Cmds(['upPowerPct'], handler);
  await jest.advanceTimersByTimeAsync(1000);
  expect(calls.at(-1)).toEqual([expect.objectContaining({ upPowerPct: '100.0', firmwareVersion: 0x05050402 }), true]);
  bank.set(10000, 'A110240000641025');
  session().prepare03Cmds(['SN'], handler);
  await jest.advanceTimersByTimeAsync(1000);
  expect(calls.at(-1)).toEqual([{ SN: 'A110240000641025' }, true]);
});

test('a newer request takes over, and never gets the answer to the one before', async () => {
  const [older, newer] = [handlerCalls(), handlerCalls()];
  device.faults = { delay: 1 };
  device.delayTime = 2000;
  session().prepare03Cmds(['workMode'], older.handler);
  await jest.advanceTimersByTimeAsync(500);
  session().prepare03Cmds(['upPowerPct'], newer.handler);
  await jest.advanceTimersByTimeAsync(10);
  // The keep-alive, which takes over as well, holds back as long as this is false.
  expect(InfoForEveryCmdSend.resultEnd).toBe(false);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(InfoForEveryCmdSend.resultEnd).toBe(true);
  expect(older.calls).toEqual([]);
  expect(newer.calls).toEqual([[expect.objectContaining({ upPowerPct: '100.0' }), true]]);
});

test('the cloud relay tells the export limit in the same unit', async () => {
  const told = { upPowerPct: '100.0' };
  expect(await outcomeOf(readFields(['upPowerPct']))).toEqual(told);
  directConnect.httpLogin = true;
  expect(await outcomeOf(readFields(['upPowerPct']))).toEqual(told);
  const { calls, handler } = handlerCalls();
  session().prepare03Cmds(['upPowerPct'], handler);
  await jest.advanceTimersByTimeAsync(10);
  expect(calls).toEqual([[told, true]]);
});

test('a refused run has no values, the others do', async () => {
  bank.refuse(25103);
  expect(await outcomeOf(readDirect(['upPowerPct', 'workMode']))).toEqual({ upPowerPct: null, workMode: 257 });
});

test('a field that has two names gets its outcome under the one it was written by', async () => {
  const outcomes = { telligenceMotionSwitch: 'written' };
  expect(await outcomeOf(writeFields({ telligenceMotionSwitch: 1 }))).toMatchObject(outcomes);
});

test.each(['', ' ', 12.5, '12,5', Number.NaN, undefined, null, 70_000, -40_000])(
  'the value %p is refused, and nothing is sent',
  async (value) => {
    const { calls, handler } = handlerCalls();
    session().prepare16Cmds({ workMode: value }, handler);
    expect(calls).toEqual([]);
    await jest.advanceTimersByTimeAsync(1000);
    expect(calls).toEqual([[{ workMode: 0 }, true]]);
    expect(device.requests).toEqual([]);
  },
);

describe('a write', () => {
  const values = { chargeType1: 1, endTime1: 0x173b, workMode: '258' };

  test('goes out once for each group of neighbours', async () => {
    expect(await outcomeOf(writeFields(values))).toEqual({
      workMode: 'written',
      chargeType1: 'written',
      endTime1: 'written',
    });
    expect(device.requests).toHaveLength(3);
    expect([50000, 53007, 53013].map((address) => bank.value(address))).toEqual([258, 1, 0x173b]);
  });

  test('counts only where the device confirms it', async () => {
    bank.refuse(53007);
    expect(await outcomeOf(writeFields(values))).toMatchObject({ workMode: 'written', chargeType1: 'refused' });
  });

  test.each(['drop', 'cut', 'badCrc'] as const)('is not done when its answer meets the fault "%s"', async (fault) => {
    device.faults = { [fault]: 2 };
    expect(await outcomeOf(writeFields(values))).toEqual({ workMode: 'written' });

    device.faults = { [fault]: 1 };
    const { calls, handler } = handlerCalls();
    session().prepare16Cmds({ chargeType1: 1 }, handler);
    await jest.advanceTimersByTimeAsync(30_000);
    expect(calls).toEqual([]);
  });
});

describe('firmware', () => {
  const file = Uint8Array.from({ length: 1156 }, (_, i) => i % 251);
  const send = async () => {
    const parts: number[] = [];
    const outcome = await outcomeOf(sendFirmware(dataPackage(file), (part) => parts.push(part)).then(() => 'sent'));
    return { outcome, parts: parts.map((part) => Math.trunc(part * 100)) };
  };
  const framesThatArrived = () => device.requests.filter((request) => request.startsWith('fdfc')).length;
  beforeEach(() => {
    directConnect.sn = 'A110240000130045';
  });

  test('arrives whole, and is done with the answer to the last frame', async () => {
    expect(await send()).toEqual({ outcome: 'sent', parts: [0, 33, 66, 100] });
    expect(device.firmware).toEqual([...file]);

    device.faults = { drop: 5 };
    expect(await send()).toEqual({ outcome: 'no answer', parts: [0, 33, 66] });
  });

  test('goes on with a whole answer only, and with nothing in between', async () => {
    device.faults = { split: 1 };
    const both = Promise.all([send(), send(), outcomeOf(readDirect(['workMode']))]);
    expect(await both).toEqual([
      { outcome: 'sent', parts: [0, 33, 66, 100] },
      { outcome: 'another file is being sent', parts: [] },
      { workMode: expect.anything() },
    ]);
    expect(device.firmware).toEqual([...file]);
    const firmware = device.requests.map((request) => request.startsWith('fdfc'));
    expect(firmware.lastIndexOf(true) - firmware.indexOf(true)).toBe(3);
  });

  test('is not continued over a new connection', async () => {
    device.faults = { cut: 3 };
    expect(await send()).toEqual({ outcome: 'lost', parts: [0, 33] });
    await jest.advanceTimersByTimeAsync(30_000);
    expect(framesThatArrived()).toBe(2);
  });

  test.each([
    ['through the cloud', { httpLogin: true }],
    ['over Bluetooth', { isTcp: false }],
    ['to another device', { sn: 'A110240000641025' }],
  ])('is not sent %s', async (_way, session) => {
    const before = { ...directConnect };
    Object.assign(directConnect, session);
    const { outcome, parts } = await send();
    Object.assign(directConnect, before);
    expect([outcome, parts, framesThatArrived()]).toEqual([expect.stringMatching(/TCP|another/), [], 0]);
  });
});

test('the log tells frames, but neither passwords nor serial numbers', async () => {
  const secret = 'Geheim!2024';
  await outcomeOf(writeFields({ CaptureRodsWifiName: 'Home', CaptureRodsWifiPassword: secret, wifiPassword: secret }));
  await outcomeOf(readDirect(['CaptureRodsWifiName', 'CaptureRodsWifiPassword', 'wifiPassword', 'SN', 'workMode']));
  expect(bank.text(62292)).toBe(secret);
  const log = mockLines.join('\n');
  expect(log).toContain('received 0101');
  for (const text of [secret, bank.text(10000)]) {
    expect(log).not.toContain(text);
    expect(log).not.toContain(Buffer.from(text).toString('hex'));
  }
});
