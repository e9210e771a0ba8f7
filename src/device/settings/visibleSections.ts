import { judgePrejudgement } from './judgePrejudgement';
import type { SettingCode, SettingContext, SettingDefinition, SettingSection } from './settingTypes';

type Row<Code> = Code | readonly [Code, Code];

interface PageSource<Code extends SettingCode> {
  sections: readonly SettingSection<Code>[];
  settingMap: Readonly<Record<Code, SettingDefinition>>;
  context: SettingContext;
  /** Whether the device has the registers of these settings; all when not given. */
  hasRegisters?: (codes: readonly Code[]) => boolean;
}

/** The rows that a page shows for the device at hand, without empty sections. */
export function visibleSections<Code extends SettingCode>({
  sections,
  settingMap,
  context,
  hasRegisters = () => true,
}: PageSource<Code>): SettingSection<Code>[] {
  const codesOf = (row: Row<Code>) => (typeof row === 'string' ? [row] : row);
  const isShown = (row: Row<Code>) =>
    codesOf(row).every((code) => hasRegisters([code]) && judgePrejudgement(settingMap[code], context));

  return sections
    .filter((section) => hasRegisters(section.options.flatMap(codesOf)) && judgePrejudgement(section, context))
    .map((section) => ({ ...section, options: section.options.filter(isShown) }))
    .filter((section) => section.options.length > 0);
}
