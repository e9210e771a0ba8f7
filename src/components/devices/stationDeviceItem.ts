import type { DieselGenerator } from '@/api/stationApi';
import type { DeviceRecord, Figure } from '@/api/types';
import { isStorageInverter } from '@/device/identity/deviceSnRules';

/** One row of a device list: what the server tells of the device, and what the row shows. */
export interface StationDeviceItem extends Partial<Omit<DeviceRecord, 'status'>>, Partial<DieselGenerator> {
  id: string;
  name: string;
  status: string;
  deviceType: string;
  mark?: string;
  power?: string;
  generation?: string;
}

const marks: Record<string, string | undefined> = { DEVICE_ROLE_P_FOLLOWER: 'S', DEVICE_ROLE_P_MASTER: 'M' };

/** The sign of a storage inverter that works in parallel with others. */
export const getMark = (deviceRole: string | null | undefined, sn = ''): string | undefined =>
  isStorageInverter(sn) ? (marks[deviceRole ?? ''] ?? '') : undefined;

const withUnit = (value: Figure | undefined, unit?: string) => {
  const text = String(value ?? '');
  return text && unit ? `${text}\u00A0${unit}` : text;
};

export const deviceRow = (device: DeviceRecord): StationDeviceItem => ({
  ...device,
  id: device.deviceId,
  name: device.deviceName,
  mark: getMark(device.deviceRole, device.sn),
  // Left out of the reply it is none, not one that nobody has asked for.
  ratedPower: device.ratedPower ?? null,
  power: withUnit(device.currentP, device.currentPUnit),
  generation: withUnit(device.todayGe, device.todayGeUnit),
});

export const generatorRow = (generator: DieselGenerator): StationDeviceItem => ({
  ...generator,
  id: generator.deviceId,
  name: generator.deviceName,
  sn: generator.dieselMasterSn,
  deviceType: 'DIESEL_GENERATOR',
  power: withUnit(generator.realtimePower, 'kW') || '--',
  generation: withUnit(generator.geToday, 'kWh') || '--',
});
