import type { RegisterField } from '../protocol/registerAddressMap';
import type { DeviceValues } from './DeviceValues';

export interface ByteRule {
  settingCode: RegisterField;
  options: { high8?: number | readonly number[]; low8?: number | readonly number[] };
}

function fits(byte: number, wanted: number | readonly number[] | undefined): boolean {
  return wanted === undefined || (typeof wanted === 'number' ? byte === wanted : wanted.includes(byte));
}

/** Whether the high and the low byte of a register value are the wanted ones; a value that is no number never fits. */
export function checkByteParts(values: DeviceValues, { settingCode, options }: ByteRule): boolean {
  const value = values[settingCode];
  if (value === null || value === '' || !Number.isFinite(Number(value))) return false;
  return fits((Number(value) >> 8) & 0xff, options.high8) && fits(Number(value) & 0xff, options.low8);
}
