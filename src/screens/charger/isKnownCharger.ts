import type { DeviceValues } from '@/device/capabilities/DeviceValues';

/** Whether the inverter tells a whole serial number of the charger; without one it has none, and its registers mean nothing. */
export const isKnownCharger = ({ acchargerdevicesn }: DeviceValues): boolean =>
  String(acchargerdevicesn ?? '').replaceAll('\0', '').length === 16;
