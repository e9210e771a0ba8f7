import { Platform } from 'react-native';
import { BluetoothSession } from '../../../simulator/bridge/BluetoothSession';
import { outside, phone } from './outside';

type Callback = (error: string | null, value?: unknown) => void;

/** An event of a module of the new kind: a function that takes the listener. */
function makeEvent<Value>() {
  const listeners = new Set<(value: Value) => void>();
  const listen = (listener: (value: Value) => void) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  };
  return Object.assign(listen, {
    emit: (value: Value) => {
      for (const listener of [...listeners]) listener(value);
    },
  });
}

const events = {
  onDiscoverPeripheral: makeEvent<object>(),
  onStopScan: makeEvent<object>(),
  onDidUpdateState: makeEvent<{ state: string }>(),
  onDidUpdateValueForCharacteristic: makeEvent<object>(),
  onConnectPeripheral: makeEvent<object>(),
  onDisconnectPeripheral: makeEvent<object>(),
};

/** iOS tells short ids, Android long ones. */
const [service, characteristic] = ['00ff', 'ff01'].map((id) =>
  Platform.OS === 'ios' ? id.toUpperCase() : `0000${id}-0000-1000-8000-00805f9b34fb`,
);
const stateOf = (isOn: unknown) => (isOn ? 'on' : 'off');

interface Message {
  call?: number;
  error?: string;
  result?: unknown;
  event?: string;
  id?: string;
  device?: { id: string; name?: string };
  bytes?: number[];
  isOn?: boolean;
}

const connected = new Set<string>();
/** Who waits for a connection. */
const connecting = new Map<string, Callback>();
const waiting = new Map<number, (message: Message) => void>();
let session: BluetoothSession | undefined;

function hear(message: Message): void {
  const { call, event, id, device, bytes, isOn } = message;
  if (call) waiting.get(call)?.(message);
  else if (event === 'found' && device) {
    const advertising = { isConnectable: true, ...(device.name && { localName: device.name }) };
    events.onDiscoverPeripheral.emit({ id: device.id, rssi: -60, name: device.name ?? null, advertising });
  } else if (event === 'bytes') {
    events.onDidUpdateValueForCharacteristic.emit({ peripheral: id, service, characteristic, value: bytes });
  } else if (event === 'end' && id) {
    connected.delete(id);
    if (Platform.OS === 'ios') connecting.get(id)?.(`Peripheral did disconnect: ${id}`);
    events.onDisconnectPeripheral.emit({ peripheral: id, status: 0 });
  } else if (event === 'adapter') events.onDidUpdateState.emit({ state: stateOf(isOn) });
}

let calls = 0;
/** The package's native side answers with callbacks whose first argument is an error's text. */
function ask(callback: Callback, method: string, ...args: unknown[]): void {
  session ??= new BluetoothSession(outside().devices.air, hear);
  calls += 1;
  waiting.set(calls, ({ error = null, result }) => callback(error, result));
  void session.handle(JSON.stringify({ call: calls, method, args }));
}

export const BleManager = {
  ...events,
  start: (_options: object, callback: Callback) => setTimeout(callback, 5, null),
  checkState: (callback: (state: string) => void) =>
    ask((_error, isOn) => {
      events.onDidUpdateState.emit({ state: stateOf(isOn) });
      callback(stateOf(isOn));
    }, 'adapterState'),
  enableBluetooth: (callback: Callback) => ask(callback, 'requestToEnable'),
  scan(_options: object, callback: Callback) {
    if (phone.refusedSearches === 0) return ask(callback, 'scan');
    phone.refusedSearches -= 1;
    callback(null);
    events.onStopScan.emit({ status: 6 });
  },
  stopScan: (callback: Callback) => ask(callback, 'stopScan'),
  getConnectedPeripherals(_services: string[], callback: Callback) {
    const isForbidden = Platform.OS === 'android' && phone.permissions['android.permission.BLUETOOTH_SCAN'];
    if (isForbidden) throw new Error('The package ends the app');
    callback(
      null,
      [...connected].map((id) => ({ id })),
    );
  },
  connect(id: string, _options: object, callback: Callback) {
    connecting.set(id, (error) => {
      connecting.delete(id);
      if (!error) connected.add(id);
      callback(error);
    });
    ask((error) => connecting.get(id)?.(error), 'connect', id);
  },
  disconnect(id: string, _force: boolean, callback: Callback) {
    if (Platform.OS !== 'ios') return ask(callback, 'disconnect', id);
    // It doesn't wait for the end.
    connected.delete(id);
    setTimeout(ask, 50, () => {}, 'disconnect', id);
    return callback(null);
  },
  requestMTU: (id: string, mtu: number, callback: Callback) =>
    ask((error) => callback(error, mtu), 'requestMtu', id, mtu),
  retrieveServices: (id: string, _services: string[], callback: Callback) =>
    callback(null, { id, services: [{ uuid: service }] }),
  startNotification: (id: string, _service: string, _characteristic: string, callback: Callback) =>
    ask(callback, 'subscribe', id),
  write(id: string, _service: string, _characteristic: string, bytes: number[], most: number, callback: Callback) {
    if (!Array.isArray(bytes) || bytes.length > most) throw new Error('Bytes go as an array, in one piece');
    ask(callback, 'write', id, bytes);
  },
};
