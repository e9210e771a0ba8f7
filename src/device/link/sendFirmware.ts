import { directConnect } from '@/core/session/sessionGlobals';
import { LinkError } from './DeviceLink';
import { readDirect } from './directFields';
import { client, tcpLink } from './TcpClient';

/** A device may first have to clear its memory. */
const longestPause = 60_000;

/**
 * Sends the frames of a firmware file one after the other, each after an answer to the one before, and tells the part
 * that is done, from 0 to 1. Only a device that is reached over TCP takes firmware.
 */
export async function sendFirmware(frames: readonly Uint8Array[], onProgress: (part: number) => void): Promise<void> {
  if (directConnect.httpLogin || !directConnect.isTcp) throw new Error('firmware needs a TCP connection');
  // The address may have passed to another device.
  const { SN } = await readDirect(['SN']);
  if (SN !== directConnect.sn) throw new Error('another device has answered');

  const connection = client;
  for (const [index, frame] of frames.entries()) {
    // The rest of a file means nothing to a device that has begun anew.
    if (client !== connection) throw new LinkError('lost');
    if (index < frames.length - 1) onProgress(index / (frames.length - 1));
    await tcpLink.request(frame, (received) => received, { timeout: longestPause });
  }
  onProgress(1);
}
