import type { Command } from './commandTypes';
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

/**
 * Gives the codes of the lines that are not known to be written: all of them when a register that goes along unseen was
 * refused. Switch bits are read back. Nothing is sent when one of the values cannot be.
 */
export async function sendCommands(
  to: RegisterAccess,
  commands: readonly Command[],
  signal: AbortSignal,
): Promise<readonly string[]> {
  const hasUnknown = commands.some(({ value }) => typeof value === 'number' && !Number.isInteger(value));
  if (hasUnknown) return allOf(commands);

  const outcomes = await writeCommands(to, commands, signal);
  const isWritten = ({ field }: Command) =>
    outcomes[field] === 'written' || (field === doneByRefusal && outcomes[field] === 'refused');
  const isHalfDone = commands.some(
    (command) => !command.lines?.length && command.field !== joining && !isWritten(command),
  );
  if (isHalfDone) return allOf(commands);

  const failed: string[] = [];
  for (const command of commands) {
    const codes = codesOf(command);
    if (!isWritten(command)) failed.push(...codes);
    else if (command.field === 'customSwitch') failed.push(...(await refusedSwitches(to, command, codes, signal)));
  }
  return failed;
}

/** A device takes the word of the switches and leaves out those that it does not have. */
async function refusedSwitches(to: RegisterAccess, { value }: Command, codes: string[], signal: AbortSignal) {
  const reading = await to.read(['customSwitch'], signal).catch(() => undefined);
  const customSwitch = reading?.values.customSwitch ?? undefined;
  if (customSwitch === undefined) return codes;
  const wanted = splitCustomSwitch(Number(value));
  const held = splitCustomSwitch(Number(customSwitch));
  return codes.filter((code) => wanted[code as SwitchBit] !== held[code as SwitchBit]);
}
