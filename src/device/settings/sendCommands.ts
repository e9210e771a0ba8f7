import type { Command } from './commandTypes';
import { splitCustomSwitch } from './customSwitchWord';
import type { SwitchBit } from './settingTypes';
import type { RegisterAccess } from './source';

/**
 * Gives the codes of the lines that are not known to be written: all of them when a register that goes along unseen was
 * refused. Switch bits are read back.
 */
export async function sendCommands(
  to: RegisterAccess,
  commands: readonly Command[],
  signal: AbortSignal,
): Promise<readonly string[]> {
  const outcomes = await to.write(Object.fromEntries(commands.map(({ field, value }) => [field, value])), signal);
  const isWritten = ({ field }: Command) => outcomes[field] === 'written';
  const isHalfDone = commands.some((command) => !command.lines && !isWritten(command));

  const failed: string[] = [];
  for (const command of commands) {
    const codes = (command.lines ?? []).map(({ code }) => code);
    if (isHalfDone || !isWritten(command)) failed.push(...codes);
    else if (command.field === 'customSwitch') failed.push(...(await refusedSwitches(to, command, codes, signal)));
  }
  return failed;
}

/** A device takes the word of the switches and leaves out those that it does not have. */
async function refusedSwitches(to: RegisterAccess, { value }: Command, codes: string[], signal: AbortSignal) {
  const { customSwitch } = (await to.read(['customSwitch'], signal)).values;
  if (customSwitch === undefined || customSwitch === null) return codes;
  const wanted = splitCustomSwitch(Number(value));
  const held = splitCustomSwitch(Number(customSwitch));
  return codes.filter((code) => wanted[code as SwitchBit] !== held[code as SwitchBit]);
}
