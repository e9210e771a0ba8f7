import type {
  ChoiceSetting,
  NumberSetting,
  PageSetting,
  PerDevice,
  SettingOption,
  SwitchSetting,
  Visibility,
} from './settingTypes';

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

export const toggle = (title: string, prejudgement?: Visibility, more?: Partial<SwitchSetting>): SwitchSetting => ({
  type: 'switch',
  title,
  prejudgement,
  ...more,
});

export const choice = <Options extends PerDevice<readonly SettingOption[]>>(
  title: string,
  options: Options,
  prejudgement?: Visibility,
  more?: Partial<Omit<ChoiceSetting, 'options'>>,
): ChoiceSetting & { options: Options } => ({ type: 'picker', title, options, prejudgement, ...more });

export const pageLink = (
  title: string,
  route: string,
  prejudgement?: Visibility,
  more?: Partial<PageSetting>,
): PageSetting => ({ type: 'page', title, route, prejudgement, ...more });

/** Options in the order given, as [value, text, description]. */
export const options = (...rows: readonly (readonly [number, string, string?])[]): readonly SettingOption[] =>
  rows.map(([value, text, desc]) => (desc ? { value, text, desc } : { value, text }));
