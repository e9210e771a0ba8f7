import type { InverterTypeEnum } from '@/core/enums/InverterTypeEnum';
import { charsAt } from './charsAt';

/** The server's names of device categories. */
export type DeviceCategory = SerialCategory | 'DIESEL_GENERATOR';

type SerialCategory = Exclude<keyof typeof InverterTypeEnum, 'UNKNOWN'>;

function dataloggerCategory(sn: string): SerialCategory | '' {
  if (['1', '5'].includes(charsAt(sn, 1))) return 'SMART_DEVICE_COLLECTOR';
  const variant = charsAt(sn, 8, 12);
  if (variant === '00') return 'SMART_DEVICE_COLLECTOR';
  return variant === '10' ? 'CAPTURE_RODS' : '';
}

function meterCategory(sn: string): SerialCategory {
  const kind = charsAt(sn, 13);
  if (kind === '1') return 'SMART_DEVICE_METER';
  return kind === '0' ? 'SMART_DEVICE_RMM' : 'SMART_DEVICE';
}

/** What the characters of a serial number say that the device is. */
export function serialCategory(sn: string): SerialCategory | '' {
  switch (charsAt(sn, 3)) {
    case '0':
      return 'GRID_INVERTER';
    case '1':
      return 'STORAGE_INVERTER';
    case 'L':
      return dataloggerCategory(sn);
    case 'M':
      return meterCategory(sn);
    case 'A':
      return 'CHARGING_STATION';
    default:
      return '';
  }
}
