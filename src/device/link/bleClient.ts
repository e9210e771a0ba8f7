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

/** A device nearby; its advertised name is its serial number. */
export interface FoundDevice extends BluetoothDevice {
  /** The name of its model. */
  deviceType?: string;
  productType?: InverterTypeEnum | null;
}

/** The device of the present connection, or of the last one. */
export let currentDevice: Partial<FoundDevice> = {};

let unsubscribe: (() => void) | undefined;
let keepAliveTimer: ReturnType<typeof setInterval> | undefined;
let linkLostTimer: ReturnType<typeof setTimeout> | undefined;

const transport: Transport = {
  onBytes() {},
  onLost() {},
  send(bytes) {
    if (!unsubscribe) {
      transport.onLost();
      return;
    }
    bluetooth.write(currentDevice.id!, channel, bytes).catch((error) => {
      log.warn(`writing failed: ${error.message}`);
      transport.onLost();
    });
  },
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
  let isCancelled = false;
  let isOver = false;

  const connect = async () => {
    const isConnected = await bluetooth.isConnected(device.id);
    if (!isConnected) await bluetooth.connect(device.id);
    // A device that insists on short notifications can be read all the same.
    await bluetooth.requestMtu(device.id, mtu).catch((error) => log.warn(`MTU: ${error.message}`));
    if (isCancelled) return bluetooth.disconnect(device.id);
    await follow(device, showLinkLost && !isConnected);
    if (isCancelled) return stopConnect(device.id);
    isOver = true;
    return onReady(currentDevice as FoundDevice);
  };

  connect().catch((error) => {
    log.warn(`no connection to ${device.name}: ${error.message}`);
    isOver = true;
    if (!isCancelled) onFail(error.message, error);
  });
  return {
    cancel() {
      if (isOver) return;
      isCancelled = true;
      // Ends an attempt that would otherwise wait for the device for ever.
      bluetooth.disconnect(device.id).catch(() => {});
    },
  };
}

async function follow(device: FoundDevice, showLinkLost: boolean): Promise<void> {
  endLink();
  unsubscribe = await bluetooth.subscribe(device.id, channel, {
    onBytes: (bytes) => transport.onBytes(bytes),
    onEnd() {
      endLink();
      if (showLinkLost) linkLostTimer = setTimeout(() => linkLostDialogs.bluetooth?.(), linkLostDelay);
    },
  });
  // Whoever knows only the id still gets the name of the device at hand.
  currentDevice = device.id === currentDevice.id ? { ...currentDevice, ...device } : device;
}

/** Ends what stands on the connection: from here on its end is no loss. */
function endLink(): void {
  unsubscribe?.();
  unsubscribe = undefined;
  clearTimeout(linkLostTimer);
  clearBleTimer();
  transport.onLost();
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
