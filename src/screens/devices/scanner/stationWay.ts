import { isValidSN } from '@/core/format/inputValidators';
import { charsAt } from '@/device/identity/charsAt';
import { getScanSnType, type ScanKind } from '@/device/identity/deviceSnRules';
import { isUnusedSerial } from './isUnusedSerial';

/** Numbers of a valid form that are on no device's label. */
const isOther = (sn: string) => isUnusedSerial(sn) || charsAt(sn, 3, 13) === 'M0';

/**
 * How a device joins a station: set up by Bluetooth first, or by a form for its kind. "refused" is a code that is no
 * serial number; undefined is a number of which nothing is known.
 */
export function stationWay(sn: string): 'refused' | 'bluetooth' | { form: ScanKind } | undefined {
  if (!isValidSN(sn) || isOther(sn)) return 'refused';
  const kind = getScanSnType(sn);
  if (kind === 'SECOND_INVERTER' || kind === 'CAPTURE_RODS') return 'bluetooth';
  return kind ? { form: kind } : undefined;
}
