import BigNumber from 'bignumber.js';
import { countDecimalPlaces } from '@/core/format/formatHelpers';
import { ByteUtil } from './ByteUtil';
import { registerAddressMap } from './registerAddressMap';
import { registerDescriptorMap } from './registerDescriptorMap';

/** One described register: its first address and how its value is stored and shown. */
export interface Register {
  startAddress: number;
  name?: string;
  /** In 16-bit registers. */
  size: number;
  /** "S" text, "I" signed, anything else unsigned. */
  type: string;
  gain?: string;
  decimal?: string;
}

export type RegisterValue = string | number;

/** The address and descriptor of the entry at exactly this address. */
export function getRegisterByAddress(address: number | string): [address: string, descriptor: string] | undefined {
  const descriptor = registerDescriptorMap[address];
  return descriptor === undefined ? undefined : [String(address), descriptor];
}

/** The address of a field name. */
export const parseProtocol = (name: string): string | undefined =>
  Object.hasOwn(registerAddressMap, name) ? registerAddressMap[name as keyof typeof registerAddressMap] : undefined;

/** The addresses of the names that have one, in ascending order. */
export const getRegistersByFieldNames = (names: readonly string[]): string[] =>
  names.flatMap((name) => parseProtocol(name) ?? []).sort();

/** No gain, a text, or a gain of 1 without decimals: shown as it is stored. */
const isPlain = ({ type, gain, decimal }: Register): boolean =>
  !gain || type === 'S' || (gain === '1' && (!decimal || decimal === '0'));

const greatestDivisor = (a: number, b: number): number => (b === 0 ? a : greatestDivisor(b, a % b));

interface Scale {
  /** raw × factor ÷ divisor counts in units of the last decimal: whole numbers, so that no digit is lost. */
  factor: number;
  divisor: number;
  decimals: number;
  /** 10 to the power of the decimals. */
  unit: number;
  /** Added before the rest is cut: 0.5 where the value is to be rounded. */
  rounding: number;
}

function scaleOf({ gain = '1', decimal }: Register): Scale {
  const [whole, fraction = ''] = gain.split('.');
  // "10" has one decimal, "1000" three, "0.2" one.
  const decimals = decimal ? Number(decimal) : gain.length - (fraction ? 2 : 1);
  const factor = 10 ** (fraction.length + decimals);
  const divisor = Number(whole + fraction);
  const common = greatestDivisor(factor, divisor);
  return {
    factor: factor / common,
    divisor: divisor / common,
    decimals,
    unit: 10 ** decimals,
    rounding: decimal === '0' ? 0.5 : 0,
  };
}

/** What is beyond the last decimal is cut. */
function scaledText(raw: number, { factor, divisor, decimals, unit, rounding }: Scale): string {
  const digits = Math.floor((Math.abs(raw) * factor) / divisor + rounding);
  const sign = raw < 0 && digits > 0 ? '-' : '';
  if (decimals === 0) return sign + digits;
  const whole = Math.floor(digits / unit);
  const fraction = digits - whole * unit;
  return `${sign}${whole}.${fraction < unit / 10 ? String(fraction).padStart(decimals, '0') : fraction}`;
}

const bytes = new ByteUtil();

/** The raw value of a register whose bytes begin at `start`. */
export function decodeValue(data: Uint8Array, { type, size }: Register, start = 0): RegisterValue {
  const end = start + 2 * size;
  if (type === 'S') return bytes.Uint8ArrayToString(data.subarray(start, end));
  return type === 'I' ? bytes.bytesToIntNumber(data, start, end) : bytes.bytesToNumber(data, start, end);
}

/** A register of the table. */
export class KnownRegister implements Register {
  readonly name?: string;
  readonly size: number;
  readonly type: string;
  readonly gain?: string;
  readonly decimal?: string;
  private readonly scale?: Scale;

  constructor(
    readonly startAddress: number,
    descriptor: string,
  ) {
    const equals = descriptor.indexOf('=');
    const [head, scale] = descriptor.slice(0, equals).split('|');
    const [size, type] = head.split('_');
    this.size = Number(size);
    this.type = type;
    [this.gain, this.decimal] = scale?.split('_') ?? [];
    this.name = descriptor.slice(equals + 1).split('::')[1];
    if (!isPlain(this)) this.scale = scaleOf(this);
  }

  /** The value whose bytes begin at `start`, as the direct link shows it. */
  shownIn(data: Uint8Array, start: number): RegisterValue {
    const raw = decodeValue(data, this, start);
    return this.scale ? scaledText(raw as number, this.scale) : raw;
  }
}

/** By address, with room for all: answers are decoded register by register. */
const registers: (KnownRegister | undefined)[] = new Array(65_536);
for (const [address, descriptor] of Object.entries(registerDescriptorMap)) {
  registers[Number(address)] = new KnownRegister(Number(address), descriptor);
}

export const registerAt = (address: number): KnownRegister | undefined => registers[address];

/** The value as the direct link shows it: a text whose decimals are cut, not rounded. */
export function keepDecimals(raw: RegisterValue, register: Register): RegisterValue {
  return isPlain(register) ? raw : scaledText(Number(raw), scaleOf(register));
}

/** The value as the cloud relay shows it, with the decimals of a range text such as "[0.00, 100.00]". */
export function keepDecimalsHttp(raw: RegisterValue, register: Register, range?: string): RegisterValue {
  if (isPlain(register)) return raw;
  const value = new BigNumber(raw).div(register.gain!);
  if (!range) return value.toNumber();
  const decimals = countDecimalPlaces(range);
  if (decimals > 0) return value.toFixed(decimals, BigNumber.ROUND_HALF_UP);
  return value.integerValue(BigNumber.ROUND_DOWN).toNumber();
}

/** One value to write, as its registers are to hold it. */
export class DataNode {
  readonly endAddress: number;
  /** Exactly two bytes for each register. */
  readonly hex: Uint8Array;

  /** @throws RangeError when the registers cannot hold exactly this value */
  constructor(
    readonly startAddress: number,
    readonly length: number,
    readonly value: unknown,
    isText: boolean,
  ) {
    this.endAddress = startAddress + length - 1;
    this.hex = isText ? textBytes(value, 2 * length) : numberBytes(value, 2 * length);
  }
}

function textBytes(value: unknown, length: number): Uint8Array {
  const text = String(value);
  if (value === null || value === undefined || bytes.str2UintByteArray(text).length > length) {
    throw new RangeError('no text for these registers');
  }
  return bytes.strToUint8Array(text, length);
}

function numberBytes(value: unknown, length: number): Uint8Array {
  const isWhole = typeof value === 'boolean' || /^\s*[+-]?\d+(\.0*)?\s*$/.test(String(value));
  const number = Number(value);
  const limit = 256 ** length;
  if (!isWhole || number < -limit / 2 || number >= limit) throw new RangeError('no whole number for these registers');
  return bytes.numToUint8Array(number, length);
}

/** The payload of one write: the values of neighbouring registers in one piece. */
export class DataSector {
  constructor(
    readonly startAddress: number,
    readonly endAddress: number,
    readonly value: Uint8Array,
  ) {}
}
