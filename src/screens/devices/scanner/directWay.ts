import { getScanSnType } from '@/device/identity/deviceSnRules';

/** "others": the ways that are left when Bluetooth is off. */
type DirectWay = 'wifi' | 'bluetooth' | 'others' | 'none';

const stickCode = /^[\dA-Z]{12}$/;

/** The way to the device that has this number; undefined when it is no device's. */
export function directWay(sn: string, isBluetoothOn: boolean): DirectWay | undefined {
  if (stickCode.test(sn)) return 'wifi';
  const kind = getScanSnType(sn);
  if (kind === 'INVERTER') return isBluetoothOn ? 'bluetooth' : 'others';
  if (kind === 'SECOND_INVERTER' || kind === 'CAPTURE_RODS') return 'bluetooth';
  return kind ? 'none' : undefined;
}
