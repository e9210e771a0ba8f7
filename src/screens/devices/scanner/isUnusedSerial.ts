import { charsAt } from '@/device/identity/charsAt';

/** Whether a number has the form of an inverter's serial, but was never given to one. */
export const isUnusedSerial = (sn: string): boolean => /^1[01]0$/.test(charsAt(sn, 1, 3, 14));
