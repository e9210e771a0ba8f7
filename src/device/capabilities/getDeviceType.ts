import { InverterTypeEnum } from '@/core/enums/InverterTypeEnum';
import { charsAt } from '../identity/charsAt';
import { serialCategory } from '../identity/serialCategory';

/** The product type for settings pages, to which every datalogger is a collector. */
export function getDeviceType(sn = ''): InverterTypeEnum {
  if (sn.length < 4) return InverterTypeEnum.UNKNOWN;
  if (charsAt(sn, 3) === 'L') return InverterTypeEnum.SMART_DEVICE_COLLECTOR;
  return InverterTypeEnum[serialCategory(sn) || 'UNKNOWN'];
}
