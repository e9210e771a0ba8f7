import { directConnect } from '@/core/session/sessionGlobals';
import { readDirect } from './directFields';
import { tcpLink } from './TcpClient';

/** A device may first have to clear its memory. */
const longestPause = 60_000;
/** For the rest of an answer that comes in pieces, in ms. */
const gather = 300;

let isSending = false;

/**
 * Sends the frames of a firmware file one after the other, each after an answer to the one before, and tells the part
 * that is done, from 0 to 1. Only a device that is reached over TCP takes firmware, and one file at a time.
 */
export async function sendFirmware(frames: readonly Uint8Array[], onProgress: (part: number) => void): Promise<void> {
  if (directConnect.httpLogin || !directConnect.isTcp) throw new Error('firmware needs a TCP connection');
  if (isSending) throw new Error('another file is being sent');
  isSending = true;
  try {
    // The address may have passed to another device.
    const { SN } = await readDirect(['SN']);
    if (SN !== directConnect.sn) throw new Error('another device has answered');
    onProgress(0);
    const last = frames.length - 1;
    // The file is there with the last answer, not with the last frame.
    const tell = (count: number) => count !== last && onProgress(Math.min(count / last, 1));
    await tcpLink.requestAll(frames, tell, { timeout: longestPause, gather });
  } finally {
    isSending = false;
  }
}
