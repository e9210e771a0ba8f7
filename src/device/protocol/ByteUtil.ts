/** Bytes, numbers and texts, big-endian. */
export class ByteUtil {
  uintArray2Str(bytes: Uint8Array): string {
    return Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  }

  /** One character a byte, zero bytes included. */
  Uint8ArrayToString(bytes: Uint8Array): string {
    return String.fromCharCode(...bytes);
  }

  /** The bytes from `start` up to `end`; exact for up to six of them. */
  bytesToNumber(bytes: Uint8Array, start = 0, end = bytes.length): number {
    let value = 0;
    for (let i = start; i < end; i++) value = value * 256 + bytes[i];
    return value;
  }

  /** The same in two's complement. */
  bytesToIntNumber(bytes: Uint8Array, start = 0, end = bytes.length): number {
    const value = this.bytesToNumber(bytes, start, end);
    return bytes[start] & 0x80 ? value - 256 ** (end - start) : value;
  }

  /** Exactly `length` bytes; a negative number in two's complement. */
  numToUint8Array(value: number, length: number): Uint8Array {
    const bytes = new Uint8Array(length);
    for (let i = length - 1, rest = value; i >= 0; i--) {
      const higher = Math.floor(rest / 256);
      bytes[i] = rest - higher * 256;
      rest = higher;
    }
    return bytes;
  }

  /** Exactly `length` bytes: the text from its start, then zeros. */
  strToUint8Array(text: string, length: number): Uint8Array {
    const bytes = new Uint8Array(length);
    bytes.set(this.str2UintByteArray(text).subarray(0, length));
    return bytes;
  }

  /** One byte a character, so that a text that was read goes back unchanged; UTF-8 when a character needs more. */
  str2UintByteArray(text: string): Uint8Array {
    const codes = Array.from(text, (character) => character.codePointAt(0)!);
    return codes.some((code) => code > 0xff) ? new TextEncoder().encode(text) : Uint8Array.from(codes);
  }

  concatTypedArrays(first: Uint8Array, second: Uint8Array): Uint8Array {
    const joined = new Uint8Array(first.length + second.length);
    joined.set(first);
    joined.set(second, first.length);
    return joined;
  }

  ipToDecimal(address: string): number {
    return this.bytesToNumber(Uint8Array.from(address.split('.'), Number));
  }
}
