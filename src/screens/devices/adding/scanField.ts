import { openForResult } from '@/core/navigation/answers';
import type { RouteParams } from '@/core/navigation/RouteParams';

/** Reads the code for a field with the camera; undefined when the scanner was left without one. */
export const scanField = (fieldName: RouteParams['/station/device/barCodeScanner']['fieldName']) =>
  openForResult<string>('/station/device/barCodeScanner', { fieldName });
