import { CRC16 } from '../protocol/CRC16';

const HEADER = 32;
const BLOCK = 512;
const MOST_PACKETS = 65_536;

const high = (word: number) => word >> 8;
const low = (word: number) => word & 0xff;

function frameOf(kind: number, packet: number, payload: Uint8Array): Uint8Array {
  const { length } = payload;
  const frame = new Uint8Array(length + 9);
  frame.set([0xfd, 0xfc, kind, high(packet), low(packet), high(length), low(length)]);
  frame.set(payload, 7);
  frame.set(new CRC16().CRC16(frame, length + 7), length + 7);
  return frame;
}

/** The frames in which a firmware file travels: its header, then numbered blocks. The last one is short, maybe empty. */
export function dataPackage(file: Uint8Array): Uint8Array[] {
  const packets = Math.floor((file.length - HEADER) / BLOCK) + 1;
  if (packets < 1 || packets > MOST_PACKETS) throw new Error(`${file.length} bytes can't be a firmware file`);
  const block = (packet: number) => {
    const start = HEADER + packet * BLOCK;
    return frameOf(0x42, packet, file.subarray(start, start + BLOCK));
  };
  return [frameOf(0x41, 0, file.subarray(0, HEADER)), ...Array.from({ length: packets }, (_, packet) => block(packet))];
}
