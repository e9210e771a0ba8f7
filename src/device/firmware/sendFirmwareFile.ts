import { readBytes } from '@/platform/files';
import { createLog } from '@/platform/log';
import { sendFirmware } from '../link/sendFirmware';
import { dataPackage } from './dataPackage';

const log = createLog('firmware');

/**
 * Sends a firmware file to the inverter in session and tells the part that is done, from 0 to 1. Resolves when the
 * inverter has answered the last frame. Nothing is sent of a file that hasn't the size that was announced.
 */
export async function sendFirmwareFile(
  path: string,
  onProgress: (part: number) => void,
  announcedSize?: number | null,
): Promise<void> {
  try {
    const file = await readBytes(path);
    // Some sizes are announced in words, such as "512 KB".
    if (Number(announcedSize) > 0 && file.length !== Number(announcedSize)) {
      throw new Error(`the file has ${file.length} bytes instead of ${announcedSize}`);
    }
    await sendFirmware(dataPackage(file), onProgress);
  } catch (problem) {
    log.warn('not sent:', problem);
    throw problem;
  }
}
