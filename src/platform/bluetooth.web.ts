import type { BluetoothDevice, Channel, Notifications } from './bluetooth.types';
import { openBridge } from './deskBridge.web';

/** What the bridge tells by itself; an answer carries the number of its call. */
type Message =
  | { call: number; result?: unknown; error?: string }
  | { event: 'adapter'; isOn: boolean }
  | { event: 'found'; device: BluetoothDevice }
  | { event: 'bytes'; id: string; bytes: number[] }
  | { event: 'end'; id: string };

interface Pending {
  resolve(result: unknown): void;
  reject(error: Error): void;
}

let socket: Promise<WebSocket> | undefined;
let calls = 0;
const pending = new Map<number, Pending>();
const subscriptions = new Map<string, Notifications>();
const adapterListeners = new Set<(isOn: boolean) => void>();
let onFound: ((device: BluetoothDevice) => void) | undefined;

function connectBridge(): Promise<WebSocket> {
  socket ??= new Promise((resolve, reject) => {
    const opening = openBridge('bluetooth');
    opening.onopen = () => resolve(opening);
    opening.onmessage = ({ data }) => receive(JSON.parse(data));
    opening.onclose = () => {
      socket = undefined;
      const error = new Error('bridge closed');
      reject(error);
      for (const { reject: fail } of pending.values()) fail(error);
      pending.clear();
      for (const id of [...subscriptions.keys()]) endSubscription(id);
    };
  });
  return socket;
}

function endSubscription(id: string): void {
  const subscription = subscriptions.get(id);
  subscriptions.delete(id);
  subscription?.onEnd();
}

function receive(message: Message): void {
  if ('call' in message) {
    const { resolve, reject } = pending.get(message.call)!;
    pending.delete(message.call);
    if (message.error === undefined) resolve(message.result);
    else reject(new Error(message.error));
  } else if (message.event === 'adapter') {
    for (const listener of [...adapterListeners]) listener(message.isOn);
  } else if (message.event === 'found') {
    onFound?.(message.device);
  } else if (message.event === 'bytes') {
    subscriptions.get(message.id)?.onBytes(Uint8Array.from(message.bytes));
  } else {
    endSubscription(message.id);
  }
}

async function ask<Result = void>(method: string, ...args: unknown[]): Promise<Result> {
  const bridge = await connectBridge();
  calls += 1;
  const call = calls;
  return new Promise((resolve, reject) => {
    pending.set(call, { resolve: resolve as Pending['resolve'], reject });
    bridge.send(JSON.stringify({ call, method, args }));
  });
}

/** Tells whether Bluetooth is on, at once and after each change, until the returned function is called. */
export function onAdapterState(listener: (isOn: boolean) => void): () => void {
  adapterListeners.add(listener);
  ask<boolean>('adapterState').then(
    (isOn) => adapterListeners.has(listener) && listener(isOn),
    () => adapterListeners.has(listener) && listener(false),
  );
  return () => void adapterListeners.delete(listener);
}

export const requestToEnable = (): Promise<void> => ask('requestToEnable');

export function scan(found: (device: BluetoothDevice) => void): Promise<void> {
  onFound = found;
  return ask('scan');
}

export function stopScan(): Promise<void> {
  onFound = undefined;
  return ask('stopScan');
}

export const isConnected = (id: string): Promise<boolean> => ask('isConnected', id);

export const connect = (id: string): Promise<void> => ask('connect', id);

export const requestMtu = (id: string, mtu: number): Promise<void> => ask('requestMtu', id, mtu);

export async function subscribe(id: string, _channel: Channel, notifications: Notifications): Promise<() => void> {
  await ask('subscribe', id);
  subscriptions.set(id, notifications);
  return () => {
    if (subscriptions.get(id) === notifications) subscriptions.delete(id);
  };
}

export const write = (id: string, _channel: Channel, bytes: Uint8Array): Promise<void> =>
  ask('write', id, Array.from(bytes));

export const disconnect = (id: string): Promise<void> => ask('disconnect', id);
