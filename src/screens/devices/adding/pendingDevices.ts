import type { PendingDeviceEntry } from '@/core/navigation/params/station';
import { getDeviceTypeBySn } from '@/device/identity/deviceSnRules';

type Typed = Pick<PendingDeviceEntry, 'stationId' | 'sn' | 'code' | 'deviceName' | 'meterType'>;

/** A typed device and those that the cloud has found beside it, which are numbered on from the station's devices. */
export function pendingDevices(
  typed: Typed,
  found: readonly Partial<PendingDeviceEntry>[],
  deviceNum: number,
): PendingDeviceEntry[] {
  const { stationId, sn } = typed;
  const serials = [sn, ...found.map((device) => device.sn)];
  const others = found.filter((device, place) => !device.sn || serials.indexOf(device.sn) === place + 1);
  return [
    { ...typed, deviceSource: 'MANUL_ENTRY', type: getDeviceTypeBySn(sn), checked: true },
    ...others.map(
      (device, place) =>
        ({
          ...device,
          stationId,
          deviceName: `#${deviceNum + place + 2}`,
          type: device.sn ? getDeviceTypeBySn(device.sn) : device.type,
          checked: true,
        }) as PendingDeviceEntry,
    ),
  ];
}
