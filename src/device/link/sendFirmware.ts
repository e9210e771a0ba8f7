import { directConnect } from '@/core/session/sessionGlobals';
import { tcpLink } from './TcpClient';

/**
 * Sends the frames of a firmware file one after the other, each after an answer to the one before, and tells the part
 * that is done, from 0 to 1. Only a device that is reached over TCP takes firmware.
 */
export async function sendFirmware(
  frames: readonly Uint8Array[],
  onProgress: (part: number) => void,
  signal?: AbortSignal,
): Promise<void> {
  if (directConnect.httpLogin || !directConnect.isTcp) throw new Error('firmware needs a TCP connection');
  for (const [index, frame] of frames.entries()) {
    if (index < frames.length - 1) onProgress(index / (frames.length - 1));
    await tcpLink.request(frame, (received) => received, { signal });
  }
  onProgress(1);
}
