import type { DeviceValues } from '../capabilities/DeviceValues';
import { registerAddressMap } from '../protocol/registerAddressMap';
import { registerOf } from '../settings/registerOf';
import type { SettingCode } from '../settings/settingTypes';

/**
 * Whether the device has the registers of a row or a section: those it lacks are missing in the cloud's answer (address
 * to value). One hit is enough for more than two registers.
 */
export function registersWereRead(codes: readonly SettingCode[], answer: DeviceValues): boolean {
  const fields = codes.flatMap((code) => registerOf(code) ?? []);
  const isThere = (field: (typeof fields)[number]) => registerAddressMap[field] in answer;
  return fields.length > 2 ? fields.some(isThere) : fields.every(isThere);
}
