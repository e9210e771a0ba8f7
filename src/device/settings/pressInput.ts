import { getLuBySn } from '../capabilities/getCurrentDeviceInfo';
import type { SettingContext } from './settingTypes';

/** The PV inputs that can be scanned for shade, counted from 1. */
export const scannedInputs = (sn: string): number[] =>
  Array.from({ length: Math.min(4, getLuBySn(sn)) }, (_, i) => i + 1);

const bitOf = (input: number) => 1 << (input - 1);

export const isScanned = (word: unknown, input: number): boolean => (Number(word ?? 0) & bitOf(input)) !== 0;

/** The word of `MPPTScanning` after a press on one of its inputs. Coupled inputs, 1 with 2 and 3 with 4, follow each other. */
export function pressInput(input: number, { sn, link, current, read }: SettingContext): number {
  const partner = input % 2 ? input + 1 : input - 1;
  const isCoupled = Number((link === 'cloud' ? current : read)('MPPTConnection')) === 1;
  const bits = bitOf(input) | (isCoupled && scannedInputs(sn).includes(partner) ? bitOf(partner) : 0);
  const word = Number(current('MPPTScanning') ?? 0);
  return isScanned(word, input) ? word & ~bits : word | bits;
}
