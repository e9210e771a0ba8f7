import { useState } from 'react';
import { openForResult } from '@/core/navigation/answers';
import type { PendingDeviceEntry } from '@/core/navigation/params/station';

/** What the page gives back on which a waiting device gets its name. */
export type DeviceNaming = Pick<PendingDeviceEntry, 'deviceName' | 'meterType'>;

/** The devices that wait to be added, and the ways to change them. A device is known by its serial number. */
export function usePendingDevices(found: PendingDeviceEntry[]) {
  const [devices, setDevices] = useState(found);

  const change = (sn: string, fields: Partial<PendingDeviceEntry>) =>
    setDevices((all) => all.map((device) => (device.sn === sn ? { ...device, ...fields } : device)));

  const rename = async ({ sn, deviceName, meterType, type }: PendingDeviceEntry) => {
    const naming = await openForResult<DeviceNaming>('/station/device/editDeviceName', {
      sn,
      deviceName,
      meterType,
      type,
    });
    if (naming) change(sn, naming);
  };

  return { devices, toggle: ({ sn, checked }: PendingDeviceEntry) => change(sn, { checked: !checked }), rename };
}
