import { crcOf } from '../protocol/crcOf';

/** What a device says to a request for registers: their bytes (none after a write), or the code of its refusal. */
export type Reply = { data: Uint8Array } | { refused: number };

const read = 0x03;
const refusal = 0x80;
const refusalLength = 5;

/**
 * Gives the function that finds the reply to this request in what has arrived so far. Whatever does not fit is noise:
 * only check value, function and length, or the echoed address, make a reply. The unit byte may be any.
 */
export function replyTo(request: Uint8Array, canBeRefused = true): (received: Uint8Array) => Reply | undefined {
  const code = request[1];
  const count = request[4] * 256 + request[5];
  const head = code === read ? [code, 2 * count] : [...request.subarray(1, 6)];
  const length = code === read ? 2 * count + 5 : 8;

  return (received) => {
    const isIntact = (start: number, size: number) =>
      start + size <= received.length && crcOf(received, start, start + size) === 0;

    for (let start = 0; start + refusalLength <= received.length; start++) {
      const told = received[start + 1];
      if (canBeRefused && told === code + refusal && isIntact(start, refusalLength))
        return { refused: received[start + 2] };
      if (told === code && head.every((byte, i) => received[start + 1 + i] === byte) && isIntact(start, length)) {
        return { data: code === read ? received.subarray(start + 3, start + length - 2) : new Uint8Array() };
      }
    }
    return undefined;
  };
}
