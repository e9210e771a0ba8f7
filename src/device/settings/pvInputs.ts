import { getLuBySn } from '../capabilities/getCurrentDeviceInfo';
import type { RenewedValue } from './commandTypes';
import type { CurrentValue, SettingContext } from './settingTypes';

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

/** The bits that change with an input, which a coupled one follows. */
function bitsWith(input: number, sn: string, connection: CurrentValue): number {
  const partner = input % 2 ? input + 1 : input - 1;
  const hasPartner = Number(connection) === 1 && scannedInputs(sn).includes(partner);
  return bitOf(input) | (hasPartner ? bitOf(partner) : 0);
}

/** The word of `MPPTScanning` after a press on one of its inputs. */
export function pressInput(input: number, { sn, link, current, read }: SettingContext): number {
  const bits = bitsWith(input, sn, (link === 'cloud' ? current : read)('MPPTConnection'));
  const word = Number(current('MPPTScanning') ?? 0);
  return isScanned(word, input) ? word & ~bits : word | bits;
}

/** What the register takes for these inputs: the device's others stay as it holds them by then. */
export function renewedScan(word: number, inputs: readonly number[], { sn, current }: SettingContext): RenewedValue {
  const written = inputs.reduce((bits, input) => bits | bitsWith(input, sn, current('MPPTConnection')), 0);
  const others = scannedInputs(sn).reduce((bits, input) => bits | bitOf(input), 0) & ~written;
  return {
    reads: ['MPPTScanning'],
    valueFor: ({ MPPTScanning: held }) => (typeof held === 'number' ? (held & others) | (word & ~others) : Number.NaN),
  };
}
