import type { SettingEdits } from './commandTypes';
import { judgePrejudgement } from './judgePrejudgement';
import { conditionsFor } from './settingConditions';
import { rulesFor } from './settingRules';
import type { SettingCode, SettingContext, SettingSection, Visibility } from './settingTypes';
import type { Reading, SettingsSource } from './source';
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
