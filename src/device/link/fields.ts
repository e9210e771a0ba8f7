import { directConnect } from '@/core/session/sessionGlobals';
import { createLog } from '@/platform/log';
import type { FieldValues } from '../protocol/registerRuns';
import { decodeRelayBody } from '../settings/relayBody';
import type { WriteOutcomes } from '../settings/source';
import { inDeviceUnits, readThroughCloud, writeThroughCloud } from './cloudRelay';
import { LinkError } from './DeviceLink';
import { type FieldOptions, readDirect, writeDirect } from './directFields';

const log = createLog('fields');

/**
 * Reads fields of the device in session, over the direct link or through the cloud. Unknown names are skipped, and a
 * field that the device refuses to tell is null.
 */
export async function readFields(
  names: readonly string[],
  options: FieldOptions<FieldValues> = {},
): Promise<FieldValues> {
  if (!directConnect.httpLogin) return readDirect(names, options);
  const body = await readThroughCloud(directConnect.sn, names, options.signal);
  const values = inDeviceUnits(decodeRelayBody(body ?? {}));
  // The cloud tells nothing of a device that does not answer it.
  if (!Object.keys(values).length) throw new LinkError('no answer');
  options.onPart?.(values, true);
  return values;
}

/**
 * Writes raw register values to the device in session. What is not "written" in the result is not known to have been
 * written: refused, or missing for want of an answer.
 */
export async function writeFields(
  values: Record<string, unknown>,
  { signal }: { signal?: AbortSignal } = {},
): Promise<WriteOutcomes> {
  let outcomes: WriteOutcomes = {};
  const keep = (known: WriteOutcomes) => {
    outcomes = known;
  };
  try {
    if (directConnect.httpLogin) keep(await writeRelayed(values, signal));
    else keep(await writeDirect(values, { signal, onPart: keep }));
  } catch (failure) {
    log.warn(`written only in part: ${(failure as Error).message}`);
  }
  return outcomes;
}

async function writeRelayed(values: Record<string, unknown>, signal?: AbortSignal): Promise<WriteOutcomes> {
  const outcomes = await writeThroughCloud(directConnect.sn, values, false, signal);
  if (signal?.aborted) throw new LinkError('cancelled');
  return outcomes;
}
