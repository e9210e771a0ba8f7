import { readBytes } from '@/platform/files';
import { sendFirmware } from '../link/sendFirmware';
import { sendFirmwareFile } from './sendFirmwareFile';

jest.mock('@/platform/files', () => ({ readBytes: jest.fn() }));
jest.mock('./dataPackage', () => ({ dataPackage: () => [] }));
jest.mock('../link/sendFirmware', () => ({ sendFirmware: jest.fn() }));

test.each([
  ['4', true],
  ['5', false],
  ['4 B', true],
  [null, true],
])('a file of four bytes that was announced with %p is sent: %p', async (announced, isSent) => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.mocked(readBytes).mockResolvedValue(new Uint8Array(4));
  jest.mocked(sendFirmware).mockClear();
  await sendFirmwareFile('arm.bin', () => {}, announced as number | null).catch(() => {});
  expect(jest.mocked(sendFirmware).mock.calls.length > 0).toBe(isSent);
});
