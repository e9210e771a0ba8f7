import { CloudError } from '@/api/CloudError';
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

async function storedCodes(serial: string): Promise<Set<string>> {
  const codes = await StorageUtils.get(storedUnder(serial)).catch(() => null);
  return new Set(Array.isArray(codes) ? codes : []);
}

/** By serial number, once they were asked for. A device keeps such a state longer than the app lives. */
const unforced = new Map<string, Promise<Set<string>>>();

function codesNotInForce(device: Device): Promise<Set<string>> {
  const serial = serialOf(device);
  const codes = unforced.get(serial) ?? storedCodes(serial);
  unforced.set(serial, codes);
  return codes;
}

/** What a full storage can't take holds until the app ends. */
async function keep(device: Device, codes: ReadonlySet<string>): Promise<void> {
  const key = storedUnder(serialOf(device));
  await (codes.size ? StorageUtils.add(key, [...codes]) : StorageUtils.remove(key)).catch(() => {});
}

/** Settings of which a reading tells nothing certain: the device may hold them without having put them into force. */
export const uncertainCodes = async (device: Device) => [...(await codesNotInForce(device))] as SettingCode[];

/** Writes, and keeps in mind what is uncertain by that, also when the page is left or the app ends meanwhile. */
export async function writeCommands(
  to: RegisterAccess,
  commands: readonly Command[],
  signal: AbortSignal,
): Promise<WriteOutcomes> {
  const values = Object.fromEntries(commands.map(({ field, value }) => [field, value]));
  const listed = commands.flatMap(({ field, lines = [] }) => lines.map(({ code }) => ({ field, code })));
  const forces = commands.map(({ field }) => field).filter((field) => enforcing.includes(field));
  const codes = await codesNotInForce(to);
  if (!forces.length && !listed.some(({ code }) => codes.has(code))) return to.write(values, signal);

  const before = new Set(codes);
  if (forces.length) {
    for (const { code } of listed) codes.add(code);
    await keep(to, codes);
  }
  let outcomes: WriteOutcomes = {};
  try {
    outcomes = await to.write(values, signal);
  } catch (failure) {
    const isRefused = failure instanceof CloudError && failure.problem === 'refused';
    if (isRefused) outcomes = Object.fromEntries(commands.map(({ field }) => [field, 'refused']));
    throw failure;
  } finally {
    const isInForce = forces.every((field) => outcomes[field] === 'written');
    if (outcomes.Do1Value === 'written') for (const code of usesOfOutput) codes.delete(code);
    for (const { field, code } of listed) {
      const isWritten = isInForce && outcomes[field] === 'written';
      const isAsBefore = !before.has(code) && (isInForce || outcomes[field] === 'refused');
      if (isWritten || isAsBefore) codes.delete(code);
    }
    await keep(to, codes);
  }
  return outcomes;
}
