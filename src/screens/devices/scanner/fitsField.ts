import { isValidCheckCode, isValidSN } from '@/core/format/inputValidators';
import type { RouteParams } from '@/core/navigation/RouteParams';
import { readLabel } from './readLabel';

type FieldName = RouteParams['/station/device/barCodeScanner']['fieldName'];

/** Whether a code in view is the one that a field of a form waits for. */
export function fitsField(fieldName: FieldName, text: string): boolean {
  if (fieldName === 'checkCode') return isValidCheckCode(text);
  const { sn, code } = readLabel(text);
  return isValidSN(sn) && (code === undefined ? fieldName === 'SN' : isValidCheckCode(code));
}
