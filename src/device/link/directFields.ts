import { ByteUtil } from '../protocol/ByteUtil';
import { CommandRequest } from '../protocol/CommandRequest';
import { dataNodes } from '../protocol/dataNodes';
import { type DataSector, getRegistersByFieldNames } from '../protocol/registerModel';
import {
  decodeRun,
  type FieldValues,
  namesIn,
  type RegisterRun,
  registerRuns,
  writeSectors,
} from '../protocol/registerRuns';
import type { WriteOutcomes } from '../settings/source';
import { askRegisters } from './askRegisters';

export interface FieldOptions<Result> {
  signal?: AbortSignal;
  /** The longest wait for one answer, in ms. */
  timeout?: number;
  /** Called after each answer with all there is so far. */
  onPart?(result: Result, isLast: boolean): void;
}

/**
 * Reads fields over the direct link. Unknown names are skipped, and a field that the device refuses to tell is null.
 * @throws LinkError when an answer does not come
 */
export async function readDirect(
  names: readonly string[],
  { onPart, ...options }: FieldOptions<FieldValues> = {},
): Promise<FieldValues> {
  const values: FieldValues = {};
  const runs = registerRuns(getRegistersByFieldNames(names));
  for (const run of runs) {
    const reply = await askRegisters(new CommandRequest().rtu03(run.address, run.count), run, options);
    decodeRun(run, 'data' in reply ? reply.data : null, values);
    onPart?.(values, run === runs.at(-1));
  }
  return values;
}

const bytes = new ByteUtil();

const writeFrame = ({ address, count }: RegisterRun, { value }: DataSector): Uint8Array =>
  new CommandRequest().rtu16(
    bytes.numToUint8Array(address, 2),
    bytes.numToUint8Array(count, 2),
    bytes.numToUint8Array(2 * count, 1),
    value,
  );

const breakPointTimeout = 20_000;

/**
 * Writes raw register values over the direct link. A value that its registers cannot hold exactly is refused here and
 * not sent.
 * @throws LinkError when an answer does not come; the rest is then not sent
 */
export async function writeDirect(
  values: Record<string, unknown>,
  {
    onPart,
    timeout = 'breakPoint' in values ? breakPointTimeout : undefined,
    signal,
  }: FieldOptions<WriteOutcomes> = {},
): Promise<WriteOutcomes> {
  const { nodes, refused } = dataNodes(values);
  const outcomes: WriteOutcomes = Object.fromEntries(refused.map((name) => [name, 'refused']));
  const sent = Object.keys(values).filter((name) => !refused.includes(name));
  const sectors = writeSectors(nodes);
  if (!sectors.length && refused.length) {
    // As after an answer, the caller has gone on by now.
    await Promise.resolve();
    onPart?.(outcomes, true);
  }
  for (const sector of sectors) {
    const run = { address: sector.startAddress, count: sector.endAddress - sector.startAddress + 1 };
    const reply = await askRegisters(writeFrame(run, sector), run, { timeout, signal });
    for (const name of namesIn(run, sent)) outcomes[name] = 'data' in reply ? 'written' : 'refused';
    onPart?.(outcomes, sector === sectors.at(-1));
  }
  return outcomes;
}
