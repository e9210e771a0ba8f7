import type { SettingEdits } from './commandTypes';
import { isSameInput } from './isSameInput';
import { judgePrejudgement } from './judgePrejudgement';
import { conditionsFor } from './settingConditions';
import { rulesFor } from './settingRules';
import type { CurrentValue, SettingCode, SettingContext, SettingSection, Visibility } from './settingTypes';
import type { Reading, SettingsSource } from './source';
import { holdsText } from './toRegister';
import { visibleSections } from './visibleSections';

type Sections<Code extends SettingCode> = readonly SettingSection<Code>[];

/** What a page shows for the device at hand. */
export interface SettingsView<Code extends SettingCode> {
  sections: SettingSection<Code>[];
  /** The settings in their order, with those that share a row. */
  codes: Code[];
  context: SettingContext;
  edits: SettingEdits;
}

/** With its rows, a page gives up what was changed there. That may hide further rows. */
export function settingsView<Code extends SettingCode>(
  source: SettingsSource<Code>,
  sections: Sections<Code>,
  { values, hasRegisters }: Reading,
  edits: SettingEdits,
): SettingsView<Code> {
  const { settingMap } = source;
  const context = source.contextOf(values, edits);
  const shown = visibleSections({ sections, settingMap, context, hasRegisters });
  const rows = shown.flatMap(({ options }) => options.flat() as Code[]);
  const codes = withHeld(rows).filter((code) => judgePrejudgement(settingMap[code], context));
  const changes = Object.entries(edits).filter(([, value]) => value !== undefined);
  const kept = changes.filter(([code]) => codes.includes(code as Code));
  const next = Object.fromEntries(kept) as SettingEdits;
  if (kept.length < changes.length) return settingsView(source, sections, { values, hasRegisters }, next);
  return { sections: shown, codes, context, edits: next };
}

/** With the settings that share a row with one of these. */
export const withHeld = <Code extends SettingCode>(rows: readonly Code[]): Code[] =>
  rows.flatMap((row) => [row, ...rulesFor([row]).flatMap(({ holds = [] }) => holds as readonly Code[])]);

function isHeld<Code extends SettingCode>(
  { settingMap }: SettingsSource<Code>,
  { values }: Reading,
  code: Code,
  value: unknown,
) {
  // The same password may be tried again.
  if ('isPassword' in settingMap[code]) return false;
  const held = values[code] as CurrentValue;
  return holdsText(settingMap[code]) ? value === held : isSameInput(String(value), held);
}

/** What is still a change once the device has been read anew. */
export const stillChanged = <Code extends SettingCode>(
  source: SettingsSource<Code>,
  reading: Reading,
  edits: SettingEdits,
) =>
  Object.fromEntries(
    Object.entries(edits).filter(([code, value]) => !isHeld(source, reading, code as Code, value)),
  ) as SettingEdits;

/** The changes after one more, with what follows from it. */
export function withChange<Code extends SettingCode>(
  source: SettingsSource<Code>,
  sections: Sections<Code>,
  reading: Reading,
  edits: SettingEdits,
  code: Code,
  value: string | number,
): SettingEdits {
  const changed: SettingEdits = { ...edits, [code]: isHeld(source, reading, code, value) ? undefined : value };
  const context = source.contextOf(reading.values, changed);
  const brought = rulesFor([code]).map((rule) => rule.couple?.(code, context));
  return settingsView(source, sections, reading, Object.assign({}, changed, ...brought)).edits;
}

/** What has to be read for these sections: their settings, and whatever decides about them. */
export function codesToRead<Code extends SettingCode>(
  source: SettingsSource<Code>,
  sections: Sections<Code>,
): SettingCode[] {
  const context = source.contextOf({}, {});
  const askedBy = (visibility?: Visibility) => {
    const conditions = conditionsFor(visibility, context);
    if (conditions === 'hidden') return [];
    return conditions.flatMap((condition) => ('settingCode' in condition ? condition.settingCode : []));
  };
  const rows = withHeld(sections.flatMap(({ options }) => options.flat() as Code[]));
  const asked = [...sections, ...rows.map((code) => source.settingMap[code])].flatMap((item) =>
    askedBy(item.prejudgement),
  );
  const beside = rulesFor(rows).flatMap(({ reads = [] }) => reads);
  return [...new Set([...rows, ...asked, ...beside] as SettingCode[])];
}
