import { directConnect } from '@/core/session/sessionGlobals';
import { createLog } from '@/platform/log';
import { ByteUtil } from '../protocol/ByteUtil';
import { type RegisterRun, registersIn } from '../protocol/registerRuns';
import { bluetoothLink } from './bleClient';
import { LinkError, type RequestOptions } from './DeviceLink';
import { InfoForEveryCmdSend } from './InfoForEveryCmdSend';
import { type Reply, replyTo } from './replyTo';
import { tcpLink } from './TcpClient';

const log = createLog('link');
const bytes = new ByteUtil();

/** Texts are passwords, networks, serial numbers and check codes, which are never logged. */
const isSecret = (run: RegisterRun): boolean => registersIn(run).some(({ type }) => type === 'S');

/** Requests that still await their answer. */
let awaited = 0;

/** Sends a request that concerns these registers to the device in session. */
export async function askRegisters(frame: Uint8Array, run: RegisterRun, options: RequestOptions): Promise<Reply> {
  const words = (content: Uint8Array) => (isSecret(run) ? `(secret, ${run.address})` : bytes.uintArray2Str(content));
  const link = directConnect.isTcp ? tcpLink : bluetoothLink;
  log.info(`sent ${words(frame)}`);
  awaited += 1;
  InfoForEveryCmdSend.resultEnd = false;
  try {
    const reply = await link.request(frame, replyTo(frame), options);
    log.info('data' in reply ? `received ${words(reply.data)}` : `refused with code ${reply.refused}`);
    // Whoever asked may have turned away in this very moment.
    if (options.signal?.aborted) throw new LinkError('cancelled');
    return reply;
  } catch (error) {
    log.warn(`${run.address}: ${(error as Error).message}`);
    throw error;
  } finally {
    awaited -= 1;
    InfoForEveryCmdSend.resultEnd = awaited === 0;
  }
}
