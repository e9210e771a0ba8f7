import { StorageUtils } from '@/core/session/sessionGlobals';
import type { WriteOutcomes } from '../link/directFields';
import type { Command } from './commandTypes';
import type { SettingCode } from './settingTypes';
import type { RegisterAccess } from './source';

/** They put into force what was written with them. */
const enforcing = ['safeParamsEnable', 'Do1Value'];
/** They share one output, which serves the one that was written last. */
const usesOfOutput = ['LoadControlMode', 'quickSwitch'];

const storedUnder = 'settingsNotInForce';
/** By serial number: it is the same device through the cloud and at its own link. */
const unforced = new Map<string, ReadonlySet<string>>();
const serialOf = (key: string) => key.slice(key.indexOf(' ') + 1);

/** The device keeps such a state longer than the app lives. */
void StorageUtils.get<Record<string, string[]>>(storedUnder).then(
  (stored) => {
    for (const [serial, codes] of Object.entries(stored ?? {})) {
      if (!unforced.has(serial)) unforced.set(serial, new Set(codes));
    }
  },
  () => {},
);

function keep(serial: string, codes: ReadonlySet<string>): void {
  unforced.set(serial, codes);
  const uncertain = [...unforced].filter(([, some]) => some.size).map(([each, some]) => [each, [...some]]);
  StorageUtils.add(storedUnder, Object.fromEntries(uncertain)).catch(() => {});
}

/** Settings of which a reading tells nothing certain: the device may hold them without having put them into force. */
export const uncertainCodes = ({ key }: Pick<RegisterAccess, 'key'>) =>
  [...(unforced.get(serialOf(key)) ?? [])] as SettingCode[];

function noteForce(
  serial: string,
  before: ReadonlySet<string> | undefined,
  commands: readonly Command[],
  outcomes: WriteOutcomes,
): void {
  const codes = new Set(before);
  if (outcomes.Do1Value === 'written') for (const code of usesOfOutput) codes.delete(code);
  const isInForce = commands.every(({ field }) => !enforcing.includes(field) || outcomes[field] === 'written');
  for (const { field, lines = [] } of commands) {
    for (const { code } of lines) {
      if (isInForce && outcomes[field] === 'written') codes.delete(code);
      else if (!isInForce && outcomes[field] !== 'refused') codes.add(code);
    }
  }
  keep(serial, codes);
}

/** Writes, and keeps in mind what is uncertain by that, also when the page is left. */
export async function writeCommands(
  to: RegisterAccess,
  commands: readonly Command[],
  signal: AbortSignal,
): Promise<WriteOutcomes> {
  let outcomes: WriteOutcomes = {};
  const serial = serialOf(to.key);
  const before = unforced.get(serial);
  // The app may not live to hear of the end.
  noteForce(serial, before, commands, outcomes);
  try {
    outcomes = await to.write(Object.fromEntries(commands.map(({ field, value }) => [field, value])), signal);
  } finally {
    noteForce(serial, before, commands, outcomes);
  }
  return outcomes;
}
