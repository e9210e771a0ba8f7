import type { WriteOutcomes } from '../link/directFields';
import type { Command } from './commandTypes';
import type { SettingCode } from './settingTypes';
import type { RegisterAccess } from './source';

/** They put into force what was written with them. */
const enforcing = ['safeParamsEnable', 'Do1Value'];

const unforced = new Map<string, ReadonlySet<string>>();

/** Settings that a device may hold without having put them into force, which no reading tells. */
export const unforcedCodes = ({ key }: Pick<RegisterAccess, 'key'>) => [...(unforced.get(key) ?? [])] as SettingCode[];

/** Keeps in mind, also when the page is left, what is still to be put into force. */
export function noteForce({ key }: RegisterAccess, commands: readonly Command[], outcomes: WriteOutcomes): void {
  const codes = new Set(unforced.get(key));
  const isInForce = commands.every(({ field }) => !enforcing.includes(field) || outcomes[field] === 'written');
  for (const { field, lines = [] } of commands) {
    for (const { code } of lines) {
      if (isInForce && outcomes[field] === 'written') codes.delete(code);
      else if (!isInForce && outcomes[field] !== 'refused') codes.add(code);
    }
  }
  unforced.set(key, codes);
}
