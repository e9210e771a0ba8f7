import type { InverterTypeEnum } from '@/core/enums/InverterTypeEnum';
import { isValidSN } from '@/core/format/inputValidators';
import * as bluetooth from '@/platform/bluetooth';
import type { BluetoothDevice } from '@/platform/bluetooth.types';
import { createLog } from '@/platform/log';
import { SNParseUtil } from '../identity/SNParseUtil';
import { DeviceLink, type Transport } from './DeviceLink';
import { InfoForEveryCmdSend } from './InfoForEveryCmdSend';
import { linkLostDialogs } from './linkLost';

const log = createLog('bluetooth');

const channel = {
  service: '000000ff-0000-1000-8000-00805f9b34fb',
  characteristic: '0000ff01-0000-1000-8000-00805f9b34fb',
};
const mtu = 180;
const keepAlivePeriod = 20_000;
const linkLostDelay = 1000;
const renewalTimeout = 10_000;

/** A device nearby; its advertised name is its serial number. */
export interface FoundDevice extends BluetoothDevice {
  /** The name of its model. */
  deviceType?: string;
  productType?: InverterTypeEnum | null;
}

/** The device of the present connection, or of the last one. */
export let currentDevice: Partial<FoundDevice> = {};

let connection: { isLossTold: boolean; unsubscribe(): void } | undefined;
/** Nobody heard of the end of the connection: it is made anew when it is needed. */
let isLostQuietly = false;
let renewal: AbortController | undefined;
let keepAliveTimer: ReturnType<typeof setInterval> | undefined;
let linkLostTimer: ReturnType<typeof setTimeout> | undefined;

const transport: Transport = {
  onBytes() {},
  onLost() {},
  async send(bytes) {
    // A request without an answer makes the link connect anew.
    if (!connection && isLostQuietly) return;
    try {
      if (!connection) throw new Error('not connected');
      await bluetooth.write(currentDevice.id!, channel, bytes);
    } catch (error) {
      log.warn(`writing failed: ${(error as Error).message}`);
      throw error;
    }
  },
  renew,
};

export const bluetoothLink = new DeviceLink(transport);

/** Looks for devices until `stopScan`; each serial number is added once, in the order of appearance. */
export function scanDevices(setList: (add: (list: FoundDevice[]) => FoundDevice[]) => void): void {
  bluetooth
    .scan((device) => {
      const { name } = device;
      if (!name || !isValidSN(name)) return;
      const { parentBrand: deviceType, productType } = new SNParseUtil().parse(name);
      setList((list) =>
        list.some((known) => known.name === name) ? list : [...list, { ...device, deviceType, productType }],
      );
    })
    .catch((error) => log.warn(`no scan: ${error.message}`));
}

export function stopScan(done: () => void = () => {}): void {
  void bluetooth
    .stopScan()
    .catch((error) => log.warn(`scan not stopped: ${error.message}`))
    .then(done);
}

/** By device, the attempt that counts: an older one may end only now. */
const attempts = new Map<string, AbortSignal>();

/** Connects to a device, or goes on with its connection if there is one; an abort ends the attempt. */
async function connect(device: FoundDevice, isLossTold: boolean, signal: AbortSignal): Promise<void> {
  if (signal.aborted) return;
  attempts.set(device.id, signal);
  // Without this an attempt would wait for the device for ever.
  signal.addEventListener('abort', () => bluetooth.disconnect(device.id).catch(() => {}));
  const isConnected = await bluetooth.isConnected(device.id);
  if (!isConnected) await bluetooth.connect(device.id);
  // A device that insists on short notifications can be read all the same.
  await bluetooth.requestMtu(device.id, mtu).catch((error) => log.warn(`MTU: ${error.message}`));
  if (!signal.aborted) await follow(device, isLossTold && !isConnected);
  if (!signal.aborted || attempts.get(device.id) !== signal) return;
  if (currentDevice.id === device.id) unfollow();
  await bluetooth.disconnect(device.id);
}

async function follow(device: FoundDevice, isLossTold: boolean): Promise<void> {
  unfollow();
  const unsubscribe = await bluetooth.subscribe(device.id, channel, {
    onBytes: (bytes) => transport.onBytes(bytes),
    onEnd() {
      unfollow();
      clearBleTimer();
      transport.onLost();
      if (isLossTold) tellLost();
      isLostQuietly = !isLossTold;
    },
  });
  connection = { isLossTold, unsubscribe };
  // Whoever knows only the id still gets the name of the device at hand.
  currentDevice = device.id === currentDevice.id ? { ...currentDevice, ...device } : device;
}

/** From here on the end of the connection is no loss. */
function unfollow(): void {
  connection?.unsubscribe();
  connection = undefined;
  clearTimeout(linkLostTimer);
}

function tellLost(): void {
  linkLostTimer = setTimeout(() => linkLostDialogs.bluetooth?.(), linkLostDelay);
}

/** Connects anew to a device that has fallen silent. */
async function renew(): Promise<void> {
  const device = currentDevice as FoundDevice;
  const isLossTold = connection?.isLossTold ?? false;
  const control = new AbortController();
  renewal = control;
  unfollow();
  const timer = setTimeout(() => control.abort(), renewalTimeout);
  const isOver = new Promise<void>((resolve) => control.signal.addEventListener('abort', () => resolve()));
  const attempt = bluetooth
    .disconnect(device.id)
    // A phone whose Bluetooth was off has forgotten the device.
    .catch((error) => log.warn(`connection not ended: ${error.message}`))
    .then(() => connect(device, isLossTold, control.signal))
    .catch((error) => log.warn(`no new connection: ${error.message}`));
  await Promise.race([attempt, isOver]);
  clearTimeout(timer);
  if (renewal !== control) return;
  renewal = undefined;
  if (!connection) {
    clearBleTimer();
    if (isLossTold) tellLost();
  }
}

/** Ends what goes on over the present connection. */
function endLink(): void {
  isLostQuietly = false;
  renewal?.abort();
  renewal = undefined;
  unfollow();
  clearBleTimer();
  bluetoothLink.end();
}

/**
 * Connects to a device, or goes on with its connection if there is one, and reports when requests can be sent. After
 * `cancel` neither callback is called, and a connection that still comes about is dropped.
 */
export function connectAndBound(
  device: FoundDevice,
  onReady: (device: FoundDevice) => void,
  onFail: (text: string, error: Error) => void,
  showLinkLost = false,
): { cancel(): void } {
  const control = new AbortController();
  const { signal } = control;
  let isOver = false;
  const isOther = device.id !== currentDevice.id;
  if (renewal || isOther) endLink();
  if (isOther) InfoForEveryCmdSend.result = {};
  connect(device, showLinkLost, signal).then(
    () => {
      isOver = true;
      if (!signal.aborted) onReady(currentDevice as FoundDevice);
    },
    (error) => {
      log.warn(`no connection: ${error.message}`);
      isOver = true;
      if (!signal.aborted) onFail(error.message, error);
    },
  );
  return { cancel: () => isOver || control.abort() };
}

/** Ends the connection to this device, if there is one. */
export async function stopConnect(deviceId: string): Promise<void> {
  try {
    if (deviceId === currentDevice.id) endLink();
    if (await bluetooth.isConnected(deviceId)) await bluetooth.disconnect(deviceId);
  } catch (error) {
    log.warn(`connection not ended: ${(error as Error).message}`);
  }
}

export function isDeviceConnected(deviceId: string, whenConnected: () => void): void {
  bluetooth.isConnected(deviceId).then(
    (isConnected) => isConnected && whenConnected(),
    (error) => log.warn(`connection unknown: ${error.message}`),
  );
}

/** Reads now and then, while nothing else is being asked, so that the device keeps the connection. */
export function startBleTimer(read: () => void): void {
  clearBleTimer();
  keepAliveTimer = setInterval(() => InfoForEveryCmdSend.resultEnd && read(), keepAlivePeriod);
}

export function clearBleTimer(): void {
  clearInterval(keepAliveTimer);
}
