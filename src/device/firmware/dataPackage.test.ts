import { ByteUtil } from '../protocol/ByteUtil';
import { crcOf } from '../protocol/crcOf';
import { dataPackage } from './dataPackage';

const fileOf = (length: number) => Uint8Array.from({ length }, (_, i) => i % 251);
const hex = (frame: Uint8Array) => new ByteUtil().uintArray2Str(frame);

test.each([
  [32, ['fdfc4100000020', 'fdfc4200000000']],
  [100, ['fdfc4100000020', 'fdfc4200000044']],
  [544, ['fdfc4100000020', 'fdfc4200000200', 'fdfc4200010000']],
  [1024, ['fdfc4100000020', 'fdfc4200000200', 'fdfc42000101e0']],
  [1156, ['fdfc4100000020', 'fdfc4200000200', 'fdfc4200010200', 'fdfc4200020064']],
])('a file of %i bytes travels whole', (length, heads) => {
  const frames = dataPackage(fileOf(length));
  expect(frames.map((frame) => hex(frame).slice(0, 14))).toEqual(heads);
  expect(frames.flatMap((frame) => [...frame.subarray(7, -2)])).toEqual([...fileOf(length)]);
  expect(frames.map((frame) => crcOf(frame, 0, frame.length))).toEqual(frames.map(() => 0));
});

test('the check bytes travel low byte first', () => {
  expect(hex(dataPackage(fileOf(32))[1])).toBe('fdfc42000000005bfc');
});

test('what is too short or needs more packet numbers than there are is refused', () => {
  const tooLong = 32 + 65_536 * 512;
  expect(() => dataPackage(fileOf(31))).toThrow('31 bytes');
  expect(() => dataPackage(new Uint8Array(tooLong))).toThrow(`${tooLong} bytes`);
  expect(dataPackage(new Uint8Array(tooLong - 1))).toHaveLength(65_537);
});
