import { CloudError } from '@/api/CloudError';
import { i18nFormat } from '@/core/i18n/i18nCore';
import type { TextKey } from '@/i18n/dictionary';
import type { Command, SendOutcome } from './commandTypes';
import { splitCustomSwitch } from './customSwitchWord';
import type { SwitchBit } from './settingTypes';
import type { RegisterAccess } from './source';
import { writeCommands } from './uncertainCodes';

/** The device answers 0 when it is done with this one. */
const doneByRefusal = 'AFCIClear';

/** On its way into another network a datalogger may not come to answer this one. */
const joining = 'startNetwork';

const codesOf = ({ lines = [] }: Command) => lines.map(({ code }) => code);

/** None of them has succeeded. Without a line that tells so, the send itself fails. */
function allOf(commands: readonly Command[]): readonly string[] {
  const codes = commands.flatMap(codesOf);
  if (!codes.length) throw new Error('The device has not taken this.');
  return codes;
}

/** The commands with their values of this moment, or why they can't be sent. */
async function renew(
  to: RegisterAccess,
  commands: readonly Command[],
  signal: AbortSignal,
): Promise<readonly Command[] | string> {
  const reads = commands.flatMap(({ renewed }) => renewed?.reads ?? []);
  if (!reads.length) return commands;
  try {
    const { values } = await to.read(reads, signal);
    const present = commands.map((command) => ({
      ...command,
      value: command.renewed?.valueFor(values) ?? command.value,
    }));
    const refusal = present.find(({ renewed, value }) => renewed && typeof value === 'string');
    return refusal ? i18nFormat(refusal.value as TextKey) : present;
  } catch (failure) {
    return failure instanceof CloudError ? failure.message : i18nFormat('paramsController.silentDevice');
  }
}

/**
 * Writes commands. All their lines count as failed when a register that goes along unseen was refused. Switch bits are
 * read back. Nothing is sent when one of the values cannot be.
 */
export async function sendWithOutcome(
  to: RegisterAccess,
  wanted: readonly Command[],
  signal: AbortSignal,
): Promise<SendOutcome> {
  const commands = await renew(to, wanted, signal);
  if (typeof commands === 'string') return { failed: allOf(wanted), problem: commands };
  const hasUnknown = commands.some(({ value }) => typeof value === 'number' && !Number.isInteger(value));
  if (hasUnknown) return { failed: allOf(commands), problem: i18nFormat('paramsController.valuesUntold') };

  const outcomes = await writeCommands(to, commands, signal);
  const isWritten = ({ field }: Command) =>
    outcomes[field] === 'written' || (field === doneByRefusal && outcomes[field] === 'refused');
  const missed = commands.filter(
    (command) => !isWritten(command) && (command.lines?.length || command.field !== joining),
  );
  const isUnclear = missed.some(({ field }) => !outcomes[field]);
  if (missed.some(({ lines }) => !lines?.length)) return { failed: allOf(commands), isUnclear };

  const failed = missed.flatMap(codesOf);
  const switches = commands.find((command) => command.field === 'customSwitch' && isWritten(command));
  if (!switches) return { failed, isUnclear };
  const refused = await refusedSwitches(to, switches, signal);
  return { failed: [...failed, ...(refused ?? codesOf(switches))], isUnclear: isUnclear || !refused };
}

/** Gives the codes of the lines that are not known to be written. */
export const sendCommands = async (...sent: Parameters<typeof sendWithOutcome>): Promise<readonly string[]> =>
  (await sendWithOutcome(...sent)).failed;

/** A device takes the word of the switches and leaves out those that it does not have. Nothing when it does not tell. */
async function refusedSwitches(to: RegisterAccess, command: Command, signal: AbortSignal) {
  const reading = await to.read(['customSwitch'], signal).catch(() => undefined);
  const customSwitch = reading?.values.customSwitch ?? undefined;
  if (customSwitch === undefined) return undefined;
  const wanted = splitCustomSwitch(Number(command.value));
  const held = splitCustomSwitch(Number(customSwitch));
  return codesOf(command).filter((code) => wanted[code as SwitchBit] !== held[code as SwitchBit]);
}
