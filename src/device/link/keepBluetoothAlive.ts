import { startBleTimer } from './bleClient';
import { readDirect } from './directFields';

/** Asks the device for its serial number now and then, until the connection ends. */
export function keepBluetoothAlive(): void {
  startBleTimer(() => {
    readDirect(['SN']).catch(() => {}); // The link tells of its loss by itself.
  });
}
