import { getLuBySn } from '../capabilities/getCurrentDeviceInfo';
import type { SettingContext } from './settingTypes';

/** The PV inputs that can be scanned for shade, counted from 1. */
export const scannedInputs = (sn: string): number[] =>
  Array.from({ length: Math.min(4, getLuBySn(sn)) }, (_, i) => i + 1);

/** What the scan register says of its four inputs. Its other bits are written as 0. */
export const scanWord = (register: number): number => register & 0b1111;

const bitOf = (input: number) => 1 << (input - 1);

export const isScanned = (word: unknown, input: number): boolean => (Number(word ?? 0) & bitOf(input)) !== 0;

/** The same word once its inputs are coupled: the second is scanned as the first, the fourth as the third. */
export const coupledScan = (word: number, sn: string): number =>
  scannedInputs(sn)
    .filter((input) => input % 2 === 0)
    .reduce((bits, input) => (isScanned(word, input - 1) ? bits | bitOf(input) : bits & ~bitOf(input)), word);

/** The word of `MPPTScanning` after a press on one of its inputs, which a coupled one follows. */
export function pressInput(input: number, { sn, link, current, read }: SettingContext): number {
  const partner = input % 2 ? input + 1 : input - 1;
  const isCoupled = Number((link === 'cloud' ? current : read)('MPPTConnection')) === 1;
  const bits = bitOf(input) | (isCoupled && scannedInputs(sn).includes(partner) ? bitOf(partner) : 0);
  const word = Number(current('MPPTScanning') ?? 0);
  return isScanned(word, input) ? word & ~bits : word | bits;
}
