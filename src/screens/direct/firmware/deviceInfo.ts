import type { DeviceValues } from '@/device/capabilities/DeviceValues';

let info: DeviceValues | undefined;

/** What the pages of the quick setup tell each other of the device. */
export const deviceInfo = {
  getInfo: () => info,
  setInfo(part: DeviceValues): void {
    info = { ...info, ...part };
  },
};
