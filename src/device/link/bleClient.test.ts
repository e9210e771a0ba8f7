import type { Notifications } from '@/platform/bluetooth.types';
import { ModbusDevice } from '../../../simulator/inverter/ModbusDevice';
import { RegisterBank } from '../../../simulator/inverter/registerBank';
import { CommandRequest } from '../protocol/CommandRequest';
import { bluetoothLink, connectAndBound, currentDevice, scanDevices, startBleTimer, stopConnect } from './bleClient';
import { InfoForEveryCmdSend } from './InfoForEveryCmdSend';
import { linkLostDialogs } from './linkLost';
import { replyTo } from './replyTo';

const mockConnected = new Set<string>();
const mockLinks = new Map<string, Notifications>();
const mockPhone = { hasForgotten: false };
let mockReceive = (_bytes: Uint8Array) => {};
const mockNames = ['A110240000130045', 'A110240000130045', 'a110240000130045', 'A11024000013004', undefined];

jest.mock('./linkLost', () => ({ linkLostDialogs: {} }));
jest.mock('@/platform/log', () => ({ createLog: () => ({ info() {}, warn() {} }) }));
jest.mock('@/platform/bluetooth', () => ({
  scan: async (found: (device: object) => void) => mockNames.forEach((name, id) => void found({ id: `${id}`, name })),
  isConnected: async (id: string) => mockConnected.has(id),
  connect: async (id: string) => {
    await new Promise((resolve) => setTimeout(resolve, 5000));
    mockConnected.add(id);
  },
  requestMtu: async () => {},
  subscribe: async (id: string, _channel: object, notifications: Notifications) => {
    mockLinks.set(id, notifications);
    return () => mockLinks.delete(id);
  },
  write: async (_id: string, _channel: object, bytes: Uint8Array) => mockReceive(bytes),
  disconnect: async (id: string) => {
    if (mockPhone.hasForgotten) throw new Error('Peripheral not found');
    mockConnected.delete(id);
    mockLinks.get(id)?.onEnd();
  },
}));

const [first, second] = ['A110240000130045', 'A110240000641025'].map((name, id) => ({ id: `id-${id}`, name }));

beforeEach(() => {
  jest.useFakeTimers();
  mockConnected.clear();
  mockLinks.clear();
  linkLostDialogs.bluetooth = jest.fn();
});

async function connect(device: typeof first, showLinkLost: boolean) {
  const [onReady, onFail] = [jest.fn(), jest.fn()];
  const attempt = connectAndBound(device, onReady, onFail, showLinkLost);
  await jest.advanceTimersByTimeAsync(6000);
  return { onReady, onFail, attempt };
}

test('a scan lists each serial number once, and nothing else', async () => {
  let list: unknown[] = [];
  scanDevices((add) => {
    list = add(list as never);
  });
  await jest.advanceTimersByTimeAsync(0);
  expect(list).toEqual([expect.objectContaining({ id: '0', name: first.name, deviceType: expect.any(String) })]);
});

test('a connected device is the one that was asked for, not the one before', async () => {
  await connect(first, true);
  mockConnected.add(second.id);
  const { onReady } = await connect(second, true);
  expect(onReady).toHaveBeenCalledWith(second);
  expect(currentDevice).toEqual(second);
});

test('a loss is told a second later and fails what awaits an answer; an end of our own making is no loss', async () => {
  await connect(first, true);
  const asked = bluetoothLink.request(Uint8Array.of(1), () => undefined);
  const failure = expect(asked).rejects.toThrow('lost');
  mockLinks.get(first.id)!.onEnd();
  await failure;
  expect(linkLostDialogs.bluetooth).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1000);
  expect(linkLostDialogs.bluetooth).toHaveBeenCalledTimes(1);

  mockConnected.clear();
  await connect(first, true);
  await stopConnect(first.id);
  await jest.advanceTimersByTimeAsync(1000);
  expect(mockConnected.size).toBe(0);
  expect(linkLostDialogs.bluetooth).toHaveBeenCalledTimes(1);
});

test('a connection lost without a word is made anew, also when the phone has forgotten the device', async () => {
  await connect(first, false);
  mockLinks.get(first.id)!.onEnd();
  mockConnected.clear();
  mockPhone.hasForgotten = true;
  const asked = expect(bluetoothLink.request(Uint8Array.of(1), () => undefined)).rejects.toThrow('no answer');
  await jest.advanceTimersByTimeAsync(60_000);
  await asked;
  mockPhone.hasForgotten = false;
  expect([...mockConnected]).toEqual([first.id]);
});

test('a datalogger whose inverter is off can be asked again after an answer was lost', async () => {
  const bank = new RegisterBank(first.name, { 60119: 2 });
  for (const address of [10000, 10011]) bank.refuse(address);
  const device = new ModbusDevice(bank);
  mockReceive = device.listen({ send: (bytes) => mockLinks.get(first.id)?.onBytes(bytes), cut() {} });
  await connect(first, false);
  const question = new CommandRequest().rtu03(60119, 1);
  const ask = () => bluetoothLink.request(question, replyTo(question));
  device.faults = { drop: 1 };
  const lost = expect(ask()).rejects.toThrow('no answer');
  await jest.advanceTimersByTimeAsync(60_000);
  await lost;
  device.faults = {};
  const told = expect(ask()).resolves.toEqual({ data: Uint8Array.of(0, 2) });
  await jest.advanceTimersByTimeAsync(60_000);
  await told;
  mockReceive = () => {};
});

test('an attempt that was cancelled reports nothing and leaves no connection', async () => {
  const [onReady, onFail] = [jest.fn(), jest.fn()];
  connectAndBound(first, onReady, onFail).cancel();
  await jest.advanceTimersByTimeAsync(6000);
  expect([onReady.mock.calls, onFail.mock.calls, [...mockConnected]]).toEqual([[], [], []]);
});

test('the keep-alive reads every 20 s while nothing is asked, and ends with the connection', async () => {
  await connect(first, false);
  const read = jest.fn();
  startBleTimer(read);
  startBleTimer(read);
  InfoForEveryCmdSend.resultEnd = false;
  await jest.advanceTimersByTimeAsync(20_000);
  expect(read).toHaveBeenCalledTimes(0);
  InfoForEveryCmdSend.resultEnd = true;
  await jest.advanceTimersByTimeAsync(40_000);
  expect(read).toHaveBeenCalledTimes(2);
  await stopConnect(first.id);
  await jest.advanceTimersByTimeAsync(40_000);
  expect(read).toHaveBeenCalledTimes(2);
});
