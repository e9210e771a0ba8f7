import { Platform } from 'react-native';
import BleManager, { BleScanMode, BleState } from 'react-native-ble-manager';
import type { BluetoothDevice, Channel, Notifications } from './bluetooth.types';
import { check } from './permissions';
import { toError } from './toError';

/** The library rejects with bare texts. */
const settle = <Value>(answer: Promise<Value>): Promise<Value> =>
  answer.catch((problem) => {
    throw toError(problem);
  });

let started: Promise<void> | undefined;

/** The first use starts the service, since that may ask the user for permission. */
function service(): Promise<void> {
  started ??= settle(BleManager.start({ showAlert: false })).catch((error) => {
    started = undefined;
    throw error;
  });
  return started;
}

/** Tells whether Bluetooth is on, at once and after each change, until the returned function is called. */
export function onAdapterState(listener: (isOn: boolean) => void): () => void {
  let isActive = true;
  const tell = (state: BleState) => {
    if (isActive) listener(state === BleState.On);
  };
  const subscription = BleManager.onDidUpdateState(({ state }) => tell(state));
  service()
    .then(() => BleManager.checkState())
    .then(tell, () => tell(BleState.Unknown));
  return () => {
    isActive = false;
    subscription.remove();
  };
}

/** Asks the user to switch Bluetooth on; only Android can. */
export async function requestToEnable(): Promise<void> {
  await service();
  if (Platform.OS === 'android') await settle(BleManager.enableBluetooth());
}

let found: { remove(): void } | undefined;

/** Android refuses a sixth search within half a minute. */
const refusalPause = 3000;

const startScan = () => settle(BleManager.scan({ allowDuplicates: false, scanMode: BleScanMode.LowLatency }));

/** Tells each device nearby, until `stopScan`. */
export async function scan(onFound: (device: BluetoothDevice) => void): Promise<void> {
  await service();
  found?.remove();
  const devices = BleManager.onDiscoverPeripheral(({ id, name, advertising }) =>
    onFound({ id, name: advertising.localName ?? name }),
  );
  let timer: ReturnType<typeof setTimeout>;
  const refusals = BleManager.onStopScan(({ status }) => {
    if (status) timer = setTimeout(() => startScan().catch(() => {}), refusalPause);
  });
  found = {
    remove() {
      clearTimeout(timer);
      devices.remove();
      refusals.remove();
    },
  };
  await startScan();
}

export async function stopScan(): Promise<void> {
  found?.remove();
  found = undefined;
  await service();
  await settle(BleManager.stopScan());
}

export async function isConnected(id: string): Promise<boolean> {
  await service();
  // Without the permission, which Android takes back from apps unused for months, the question would end the app.
  if (Platform.OS === 'android' && (await check('bluetooth')) !== 'granted') return false;
  return settle(BleManager.isPeripheralConnected(id));
}

/** `disconnect` ends the attempt. */
export async function connect(id: string): Promise<void> {
  await service();
  // To connect "automatically" Android would listen only now and then.
  await settle(BleManager.connect(id, { autoconnect: false }));
}

/** Phones other than Android's settle the size by themselves. */
export async function requestMtu(id: string, mtu: number): Promise<void> {
  if (Platform.OS === 'android') await settle(BleManager.requestMTU(id, mtu));
}

/** Follows a channel until the connection ends or the returned function is called. */
export async function subscribe(id: string, channel: Channel, { onBytes, onEnd }: Notifications): Promise<() => void> {
  const values = BleManager.onDidUpdateValueForCharacteristic(({ peripheral, characteristic, value }) => {
    if (peripheral === id && isSame(characteristic, channel.characteristic)) onBytes(Uint8Array.from(value));
  });
  const ends = BleManager.onDisconnectPeripheral(({ peripheral }) => {
    if (peripheral !== id) return;
    stop();
    onEnd();
  });
  const stop = () => {
    values.remove();
    ends.remove();
  };
  try {
    await settle(BleManager.retrieveServices(id));
    await settle(BleManager.startNotification(id, channel.service, channel.characteristic));
    return stop;
  } catch (error) {
    stop();
    throw error;
  }
}

/** Phones shorten the ids of well-known form: 0000ff01-0000-1000-8000-00805f9b34fb is also "ff01". */
const isSame = (told: string, full: string) => full.includes(told.toLowerCase());

/** Resolves when the device has confirmed. */
export const write = (id: string, { service: serviceId, characteristic }: Channel, bytes: Uint8Array): Promise<void> =>
  settle(BleManager.write(id, serviceId, characteristic, Array.from(bytes), bytes.length));

const longestEnd = 2000;

/** Resolves when this connection has ended, or should have. */
function endOf(id: string): Promise<void> {
  return new Promise((resolve) => {
    const end = () => {
      clearTimeout(timer);
      ends.remove();
      resolve();
    };
    const timer = setTimeout(end, longestEnd);
    const ends = BleManager.onDisconnectPeripheral(({ peripheral }) => {
      if (peripheral === id) end();
    });
  });
}

/** Resolves when the device can be connected again. */
export async function disconnect(id: string): Promise<void> {
  await service();
  // iOS answers before the end, which would also fail a new attempt to connect.
  const end = Platform.OS === 'ios' && (await isConnected(id)) ? endOf(id) : undefined;
  await settle(BleManager.disconnect(id));
  await end;
}
