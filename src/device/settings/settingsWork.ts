import type { SettingEdits } from './commandTypes';
import { isSameInput } from './isSameInput';
import { rulesFor } from './settingRules';
import { codesToRead, settingsView } from './settingsView';
import type { CurrentValue, SettingCode, SettingSection } from './settingTypes';
import type { Reading, SettingsSource } from './source';
import { holdsText, toRegister } from './toRegister';
import { uncertainCodes } from './uncertainCodes';

/** What somebody has changed on a page of settings. */
export interface SettingChanges {
  edits: SettingEdits;
  /** Changes that another one has brought along, with its code. They go with it. */
  brought: { readonly [Code in SettingCode]?: SettingCode };
  /** What the last send has left behind of them. */
  unconfirmed: SettingEdits;
}

/** What is known of a device, and what is to become of it. */
export interface SettingsWork extends Reading, SettingChanges {
  unsure: readonly SettingCode[];
}

export const noChanges: SettingChanges = { edits: {}, brought: {}, unconfirmed: {} };

const codesIn = (edits: SettingEdits) => Object.keys(edits) as SettingCode[];

const only = (edits: SettingEdits, isKept: (code: SettingCode) => boolean) =>
  Object.fromEntries(Object.entries(edits).filter(([code]) => isKept(code as SettingCode))) as SettingEdits;

function isHeld<Code extends SettingCode>(
  { settingMap }: SettingsSource<Code>,
  { values, unsure }: Pick<SettingsWork, 'values' | 'unsure'>,
  code: SettingCode,
  value: unknown,
) {
  const setting = settingMap[code as Code];
  // The same password may be tried again.
  if (unsure.includes(code) || 'isPassword' in setting) return false;
  const held = values[code] as CurrentValue;
  return holdsText(setting) ? value === held : isSameInput(String(value), held);
}

/** 210 ms are written as 11 periods of the grid, which read 220 ms. */
function holdsRegister<Code extends SettingCode>(
  { settingMap, contextOf }: SettingsSource<Code>,
  { values, unsure }: Pick<SettingsWork, 'values' | 'unsure'>,
  code: SettingCode,
  value: string | number,
) {
  const setting = settingMap[code as Code];
  const held = values[code] as CurrentValue;
  if (unsure.includes(code) || !('settingValueCoeff' in setting) || held === undefined || held === null) return false;
  const context = contextOf(values, {});
  const register = toRegister(setting, value, context);
  return register !== undefined && register === toRegister(setting, held, context);
}

/** Reads what a page needs. */
export async function readSettings<Code extends SettingCode>(
  source: SettingsSource<Code>,
  sections: readonly SettingSection<Code>[],
  signal: AbortSignal,
): Promise<Reading> {
  const reading = await source.read(codesToRead(source, sections), signal);
  // The reading has waited for what was being written.
  return { ...reading, unsure: await uncertainCodes(source) };
}

/**
 * A new reading tells what the device holds. What it holds already is no change any more; a rounded number only once it
 * was sent: while somebody types, "25" may be on the way to "250".
 */
export function afterReading<Code extends SettingCode>(
  source: SettingsSource<Code>,
  reading: Reading,
  { edits, brought, unconfirmed }: SettingChanges = noChanges,
): SettingsWork {
  const known = { ...reading, unsure: reading.unsure ?? [] };
  const isStill = (code: SettingCode) => {
    const origin = brought[code] ?? code;
    const wanted = edits[origin];
    if (wanted === undefined || isHeld(source, known, origin, wanted)) return false;
    return wanted !== unconfirmed[origin] || !holdsRegister(source, known, origin, wanted);
  };
  return { ...known, edits: only(edits, isStill), brought, unconfirmed };
}

/** What a page does not show as changed any more is given up: it must not come back with a later reading. */
export const withoutGivenUp = (work: SettingsWork, shown: SettingEdits): SettingsWork => ({
  ...work,
  edits: only(work.edits, (code) => shown[code] !== undefined),
});

/** One more change, with what follows from it. What it replaces or takes back does not return. */
export function afterChange<Code extends SettingCode>(
  source: SettingsSource<Code>,
  sections: readonly SettingSection<Code>[],
  work: SettingsWork,
  code: Code,
  value: string | number,
): SettingsWork {
  const { values, brought } = work;
  const rest = only(work.edits, (other) => other !== code && brought[other] !== code);
  const changed: SettingEdits = isHeld(source, work, code, value) ? rest : { ...rest, [code]: value };
  const context = source.contextOf(values, changed);
  const following: SettingEdits = Object.assign({}, ...rulesFor([code]).map((rule) => rule.couple?.(code, context)));
  const added = codesIn(following).filter((other) => following[other] !== changed[other]);
  return {
    ...work,
    edits: settingsView(source, sections, work, { ...changed, ...following }).edits,
    brought: { ...brought, [code]: undefined, ...Object.fromEntries(added.map((other) => [other, code])) },
  };
}

/** These changes were sent. What has failed stays changed, all by itself. */
export function afterSending(work: SettingsWork, sent: SettingEdits, failed: readonly string[]): SettingsWork {
  const taken = only(sent, (code) => !failed.includes(code));
  const edits = only(sent, (code) => failed.includes(code));
  const unsure = new Set([...work.unsure.filter((code) => taken[code] === undefined), ...codesIn(edits)]);
  const values = { ...work.values, ...taken };
  return { ...work, values, unsure: [...unsure], edits, brought: {}, unconfirmed: edits };
}

/** What a page shows. */
export function viewOfWork<Code extends SettingCode>(
  source: SettingsSource<Code>,
  sections: readonly SettingSection<Code>[],
  work: SettingsWork,
) {
  const shown = work.unsure.map((code) => [code, work.values[code] ?? undefined]);
  return settingsView(source, sections, work, { ...Object.fromEntries(shown), ...work.edits });
}
