import type { Command } from './commandTypes';
import { splitCustomSwitch } from './customSwitchWord';
import type { SwitchBit } from './settingTypes';
import type { RegisterAccess } from './source';

/** The device answers 0 when it is done with this one. */
const doneByRefusal = 'AFCIClear';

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
  if (hasUnknown) return commands.flatMap(codesOf);

  const outcomes = await to.write(Object.fromEntries(commands.map(({ field, value }) => [field, value])), signal);
  const isWritten = ({ field }: Command) =>
    outcomes[field] === 'written' || (field === doneByRefusal && outcomes[field] === 'refused');
  const isHalfDone = commands.some((command) => !command.lines && !isWritten(command));

  const failed: string[] = [];
  for (const command of commands) {
    const codes = codesOf(command);
    if (isHalfDone || !isWritten(command)) failed.push(...codes);
    else if (command.field === 'customSwitch') failed.push(...(await refusedSwitches(to, command, codes, signal)));
  }
  return failed;
}

const codesOf = ({ lines = [] }: Command) => lines.map(({ code }) => code);

/** A device takes the word of the switches and leaves out those that it does not have. */
async function refusedSwitches(to: RegisterAccess, { value }: Command, codes: string[], signal: AbortSignal) {
  const reading = await to.read(['customSwitch'], signal).catch(() => undefined);
  const customSwitch = reading?.values.customSwitch ?? undefined;
  if (customSwitch === undefined) return codes;
  const wanted = splitCustomSwitch(Number(value));
  const held = splitCustomSwitch(Number(customSwitch));
  return codes.filter((code) => wanted[code as SwitchBit] !== held[code as SwitchBit]);
}
