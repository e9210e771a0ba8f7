import { isValidCheckCode, isValidSN } from '@/core/format/inputValidators';
import { getDeviceTypeBySn, isSameType, type ScanKind } from '@/device/identity/deviceSnRules';
import type { TextKey } from '@/i18n/dictionary';
import { isUnusedSerial } from '../scanner/isUnusedSerial';

type Problem = TextKey | undefined;

/** What is wrong with a serial number where a device of a certain kind is wanted. */
export function serialProblem(sn: string, kind: ScanKind | ''): Problem {
  if (!isValidSN(sn)) return 'device.snFormat';
  return isSameType(getDeviceTypeBySn(sn), kind) ? undefined : 'device.typeError';
}

/** As `serialProblem`, for a device that is new to the cloud. */
export const newSerialProblem = (sn: string, kind: ScanKind | ''): Problem =>
  isValidSN(sn) && isUnusedSerial(sn) ? 'device.snIllegality' : serialProblem(sn, kind);

/** As `serialProblem`, for the device that comes into the place of another one. */
export const successorProblem = (sn: string, replaced: string): Problem =>
  sn === replaced ? 'device.snExists' : serialProblem(sn, getDeviceTypeBySn(replaced));

export const codeProblem = (code: string): Problem => (isValidCheckCode(code) ? undefined : 'device.codeFormat');

export function nameProblem(name: string): Problem {
  if (!name.trim()) return 'device.deviceNameEmpty';
  return name.length < 2 || name.length > 200 ? 'device.deviceNameRule' : undefined;
}
