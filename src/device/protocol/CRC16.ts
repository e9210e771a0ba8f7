import { crcOf } from './crcOf';

export class CRC16 {
  /** The check bytes of the first `length` bytes, low byte first as they travel. */
  CRC16(bytes: ArrayLike<number>, length: number): Uint8Array {
    const crc = crcOf(bytes, 0, length);
    return Uint8Array.of(crc & 0xff, crc >> 8);
  }
}
