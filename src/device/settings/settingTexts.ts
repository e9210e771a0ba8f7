import type {
  PerDevice,
  RangeText,
  SettingContext,
  SettingDefinition,
  SettingOption,
  SettingText,
} from './settingTypes';

export function forDevice<T>(value: PerDevice<T>, context: SettingContext): T {
  return typeof value === 'function' ? (value as (context: SettingContext) => T)(context) : value;
}

export interface SettingTexts {
  title: SettingText;
  unit: string;
  /** The range that an empty input shows. */
  placeholder: RangeText | '';
  options: readonly SettingOption[];
  showOnly: boolean;
}

const offOn: readonly SettingOption[] = [
  { value: 0, text: 'paramsSetting.switchOff' },
  { value: 1, text: 'paramsSetting.switchOn' },
];

/** What a row shows of its setting on the device at hand. */
export function settingTexts(setting: SettingDefinition, context: SettingContext): SettingTexts {
  const range = 'settingValueDesc' in setting ? forDevice(setting.settingValueDesc, context) : '';
  const options = 'options' in setting && setting.options ? forDevice(setting.options, context) : [];
  return {
    title: forDevice(setting.title, context),
    unit: 'settingValueUnit' in setting ? forDevice(setting.settingValueUnit, context) : '',
    placeholder: range.includes('∞') ? '' : range,
    options: setting.type === 'switch' && !options.length ? offOn : options,
    showOnly: forDevice(setting.showOnly ?? false, context),
  };
}
