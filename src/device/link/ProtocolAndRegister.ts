import { directConnect } from '@/core/session/sessionGlobals';
import { createLog } from '@/platform/log';
import { getRegisterByAddress, getRegistersByFieldNames, parseProtocol } from '../protocol/registerModel';
import type { FieldValues } from '../protocol/registerRuns';
import { inDeviceUnits } from './cloudRelay';
import { LinkError } from './DeviceLink';
import { readDirect, writeDirect } from './directFields';
import { InfoForEveryCmdSend } from './InfoForEveryCmdSend';
import { ProtocolAndRegisterHttp } from './ProtocolAndRegisterHttp';
import { sendFirmware } from './sendFirmware';

const log = createLog('link');

// biome-ignore lint/suspicious/noExplicitAny: pages know what the fields they ask for hold
export type ResultHandler = (result: Record<string, any>) => void;

let running: AbortController | undefined;

/** The newest request takes over: the handler of the one before is not called any more. */
function takeOver(request: (signal: AbortSignal) => Promise<unknown>): void {
  running?.abort();
  running = new AbortController();
  request(running.signal).catch((error) => {
    // Anything else is a fault of the handler.
    if (!(error instanceof LinkError)) throw error;
    log.warn(`request ended: ${error.message}`);
  });
}

/** What a device told earlier still counts for its later requests, but never for another device. */
function remember(values: FieldValues): FieldValues {
  const { result } = InfoForEveryCmdSend;
  const isOther = values.SN && values.SN !== result.SN;
  InfoForEveryCmdSend.result = isOther ? { ...values } : Object.assign(result, values);
  return InfoForEveryCmdSend.result;
}

/**
 * No page uses this; new code takes `fields.ts`. Reads and writes by field name with handlers instead of promises. A
 * handler is called after every answer; the record `InfoForEveryCmdSend` tells whether it was the last one. Without an
 * answer it is not called: pages watch the time.
 */
export class ProtocolAndRegister {
  readonly getRegisterByAddress = getRegisterByAddress;
  readonly getRegisterByFieldName = parseProtocol;
  readonly getRegistersByFieldNames = getRegistersByFieldNames;

  prepare03Cmds(names: readonly string[], handler: ResultHandler): void {
    if (directConnect.httpLogin) {
      new ProtocolAndRegisterHttp().prepare03Cmds(directConnect.sn, names, (values) => handler(inDeviceUnits(values)));
    } else {
      this.prepare03DirectCmds(names, handler);
    }
  }

  /** The handler gets all that the device has told in this session. */
  prepare03DirectCmds(names: readonly string[], handler: ResultHandler): void {
    takeOver((signal) =>
      readDirect(names, {
        signal,
        onPart(values, isLast) {
          InfoForEveryCmdSend.finished = isLast;
          handler(remember(values));
        },
      }),
    );
  }

  /** The handler gets 1 for each field that was written and 0 for each that was refused. */
  prepare16Cmds(values: Record<string, unknown>, handler: ResultHandler): void {
    if (directConnect.httpLogin) {
      new ProtocolAndRegisterHttp().prepare16Cmds(directConnect.sn, values, handler);
      return;
    }
    takeOver((signal) =>
      writeDirect(values, {
        signal,
        onPart(outcomes, isLast) {
          InfoForEveryCmdSend.finished = isLast;
          handler(Object.fromEntries(Object.entries(outcomes).map(([name, how]) => [name, how === 'written' ? 1 : 0])));
        },
      }),
    );
  }

  /** Sends the frames of a firmware file and tells the part that is done, from 0 to 1. Nothing ends it half-way. */
  prepareFileCmds(frames: readonly Uint8Array[], onProgress: (part: number) => void): void {
    takeOver(() => sendFirmware(frames, onProgress));
  }
}
