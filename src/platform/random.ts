import { randomBytes } from './randomBytes';

/** Milliseconds from the start of the Gregorian calendar (15 October 1582), where UUID times begin, to 1970. */
const GREGORIAN_OFFSET = 12_219_292_800_000n;

/** A time-based UUID (version 1) with a random clock sequence and a random node. */
export function timeUuid(): string {
  const time = ((BigInt(Date.now()) + GREGORIAN_OFFSET) * 10_000n).toString(16).padStart(15, '0');
  const bytes = randomBytes(8);
  bytes[0] = (bytes[0] & 0x3f) | 0x80; // the variant of RFC 4122
  bytes[2] |= 0x01; // a multicast address, so that it is no real network card's
  const tail = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  return `${time.slice(7)}-${time.slice(3, 7)}-1${time.slice(0, 3)}-${tail.slice(0, 4)}-${tail.slice(4)}`;
}
