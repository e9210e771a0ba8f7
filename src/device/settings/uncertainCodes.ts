import type { WriteOutcomes } from '../link/directFields';
import type { Command } from './commandTypes';
import type { SettingCode } from './settingTypes';
import type { RegisterAccess } from './source';

/** They put into force what was written with them. */
const enforcing = ['safeParamsEnable', 'Do1Value'];
/** They share one output, which serves the one that was written last. */
const usesOfOutput = ['LoadControlMode', 'quickSwitch'];

const unforced = new Map<string, ReadonlySet<string>>();

/** Settings of which a reading tells nothing certain: the device may hold them without having put them into force. */
export const uncertainCodes = ({ key }: Pick<RegisterAccess, 'key'>) => [...(unforced.get(key) ?? [])] as SettingCode[];

function noteForce(key: string, commands: readonly Command[], outcomes: WriteOutcomes): void {
  const codes = new Set(unforced.get(key));
  if (outcomes.Do1Value === 'written') for (const code of usesOfOutput) codes.delete(code);
  const isInForce = commands.every(({ field }) => !enforcing.includes(field) || outcomes[field] === 'written');
  for (const { field, lines = [] } of commands) {
    for (const { code } of lines) {
      if (isInForce && outcomes[field] === 'written') codes.delete(code);
      else if (!isInForce && outcomes[field] !== 'refused') codes.add(code);
    }
  }
  unforced.set(key, codes);
}

/** Writes, and keeps in mind what is uncertain by that, also when the page is left. */
export async function writeCommands(
  to: RegisterAccess,
  commands: readonly Command[],
  signal: AbortSignal,
): Promise<WriteOutcomes> {
  let outcomes: WriteOutcomes = {};
  try {
    outcomes = await to.write(Object.fromEntries(commands.map(({ field, value }) => [field, value])), signal);
  } finally {
    noteForce(to.key, commands, outcomes);
  }
  return outcomes;
}
