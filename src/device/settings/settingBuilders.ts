import type { TextKey } from '@/i18n/dictionary';
import type {
  ChoiceSetting,
  Label,
  NumberSetting,
  PageSetting,
  PerDevice,
  SettingOption,
  SettingText,
  SwitchSetting,
  Visibility,
} from './settingTypes';

/** What follows the start of the keys that begin with it. */
type EndOf<Start extends string, Key = TextKey> = Key extends `${Start}${infer End}` ? End : never;

/** For keys that begin alike: writes them by their ends. */
export const keysAfter =
  <Start extends string>(start: Start) =>
  <End extends EndOf<Start>>(end: End) =>
    `${start}${end}` as const;

/** Keys that have a second one beside them, with "Desc" at its end, for the explanation. */
type ExplainedKey<Key = TextKey> = Key extends `${infer Title}Desc` ? (Title extends TextKey ? Title : never) : never;

/** Marks a text that is alike in every language, such as "DHCP". */
export const label = (text: string) => text as Label;

// One line for each setting of a table. A setting without conditions is shown on every device.

export const number = (
  title: NumberSetting['title'],
  range: NumberSetting['settingValueDesc'],
  unit: NumberSetting['settingValueUnit'],
  coefficient: NumberSetting['settingValueCoeff'],
  prejudgement?: Visibility,
  more?: Partial<NumberSetting>,
): NumberSetting => ({
  type: 'float',
  title,
  settingValueDesc: range,
  settingValueUnit: unit,
  settingValueCoeff: coefficient,
  prejudgement,
  ...more,
});

export const toggle = (
  title: SettingText,
  prejudgement?: Visibility,
  more?: Partial<SwitchSetting>,
): SwitchSetting => ({
  type: 'switch',
  title,
  prejudgement,
  ...more,
});

export const choice = <Options extends PerDevice<readonly SettingOption[]>>(
  title: SettingText,
  options: Options,
  prejudgement?: Visibility,
  more?: Partial<Omit<ChoiceSetting, 'options'>>,
): ChoiceSetting & { options: Options } => ({ type: 'picker', title, options, prejudgement, ...more });

export const pageLink = (
  title: SettingText,
  route: PageSetting['route'],
  prejudgement?: Visibility,
  more?: Partial<PageSetting>,
): PageSetting => ({ type: 'page', title, route, prejudgement, ...more });

/** Options in the order given, as [value, text, description]. */
export const options = (...rows: readonly (readonly [number, SettingText, TextKey?])[]): readonly SettingOption[] =>
  rows.map(([value, text, desc]) => (desc ? { value, text, desc } : { value, text }));

/** A row for `options` with the explanation that belongs to its text. */
export const explained = (value: number, text: ExplainedKey) => [value, text, `${text}Desc`] as const;

/** Options whose names are alike in every language. */
export const labelled = (...rows: readonly (readonly [number, string])[]): readonly SettingOption[] =>
  rows.map(([value, text]) => ({ value, text: label(text) }));
