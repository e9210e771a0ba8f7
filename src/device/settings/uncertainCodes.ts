import { CloudError } from '@/api/CloudError';
import { soon } from '@/core/fetch/soon';
import { StorageUtils } from '@/core/session/StorageUtils';
import type { Command } from './commandTypes';
import type { SettingCode } from './settingTypes';
import { type RegisterAccess, serialOf, type WriteOutcomes } from './source';

type Device = Pick<RegisterAccess, 'key'>;

/** They put into force what was written with them. */
const enforcing = ['safeParamsEnable', 'Do1Value'];
/** They share one output, which serves the one that was written last. */
const usesOfOutput = ['LoadControlMode', 'quickSwitch'];

const storedUnder = (serial: string) => `settingsNotInForce ${serial}`;

/** A storage that does not answer must not hold up what is written to a device. */
const STORAGE_TIME = 2000;

interface Doubts {
  /** What earlier writes have left. */
  codes: Set<string>;
  /** What is being written and put into force, by each write: the next one may be pressed before this one has ended. */
  writing: Set<readonly string[]>;
  /** What was left when the app ended has joined them. */
  isRead: Promise<void>;
}

/** By serial number, once they were asked for. A device keeps such a state longer than the app lives. */
const doubts = new Map<string, Doubts>();

async function readStored(serial: string, codes: Set<string>): Promise<void> {
  const stored = await StorageUtils.get(storedUnder(serial));
  for (const code of Array.isArray(stored) ? stored : []) codes.add(code);
}

async function doubtsOf(device: Device): Promise<Doubts> {
  const serial = serialOf(device);
  const codes = new Set<string>();
  const known = doubts.get(serial) ?? { codes, writing: new Set(), isRead: readStored(serial, codes) };
  doubts.set(serial, known);
  await soon(known.isRead, STORAGE_TIME);
  return known;
}

const allOf = ({ codes, writing }: Doubts) => [...new Set([...codes, ...[...writing].flat()])];

/** What a full storage can't take holds until the app ends. */
async function keep(device: Device, known: Doubts): Promise<void> {
  const key = storedUnder(serialOf(device));
  const codes = allOf(known);
  await soon(codes.length ? StorageUtils.add(key, codes) : StorageUtils.remove(key), STORAGE_TIME);
}

/** Settings of which a reading tells nothing certain: the device may hold them without having put them into force. */
export const uncertainCodes = async (device: Device) => allOf(await doubtsOf(device)) as SettingCode[];

/** Writes, and keeps in mind what is uncertain by that, also when the page is left or the app ends meanwhile. */
export async function writeCommands(
  to: RegisterAccess,
  commands: readonly Command[],
  signal: AbortSignal,
): Promise<WriteOutcomes> {
  const values = Object.fromEntries(commands.map(({ field, value }) => [field, value]));
  const listed = commands.flatMap(({ field, lines = [] }) => lines.map(({ code }) => ({ field, code })));
  const forces = commands.map(({ field }) => field).filter((field) => enforcing.includes(field));
  const known = await doubtsOf(to);
  if (!forces.length && !listed.some(({ code }) => known.codes.has(code))) return to.write(values, signal);

  const mine = forces.length ? listed.map(({ code }) => code) : [];
  known.writing.add(mine);
  await keep(to, known);
  let outcomes: WriteOutcomes = {};
  try {
    outcomes = await to.write(values, signal);
  } catch (failure) {
    const isRefused = failure instanceof CloudError && failure.problem === 'refused';
    if (isRefused) outcomes = Object.fromEntries(commands.map(({ field }) => [field, 'refused']));
    throw failure;
  } finally {
    known.writing.delete(mine);
    const isInForce = forces.every((field) => outcomes[field] === 'written');
    if (outcomes.Do1Value === 'written') for (const code of usesOfOutput) known.codes.delete(code);
    for (const { field, code } of listed) {
      if (isInForce && outcomes[field] === 'written') known.codes.delete(code);
      else if (!isInForce && outcomes[field] !== 'refused') known.codes.add(code);
    }
    await keep(to, known);
  }
  return outcomes;
}
