import type { IdV1 as Id } from '@/core/navigation/params/v1/records';

/** A setting as the server's catalogue describes it. It goes back whole when its value is written. */
export interface SettingConfigItem {
  settingCode: string;
  settingName?: string;
  settingValueType: 'int' | 'float' | 'BigDecimal' | 'boolean' | 'select' | 'custom' | 'hhmm';
  settingValueUnit?: string;
  /** What a value from the device is divided by to be shown. */
  settingShowCoeff?: Id;
  /** JSON of a `SettingValueRule`. */
  settingValueRule?: string | null;
  /** Of choices the name of their list in the catalogue, of numbers the range in words. */
  settingValueDesc?: string;
  settable?: boolean;
  /** The setting that decides whether this one is shown. */
  preJudgment?: string;
  extraDesc?: string;
  /** The page that sets it. */
  forwardUrl?: string;
}

export interface SettingOptionV1 {
  code: Id;
  name: string;
  desc?: string;
}

/** The settings that one device offers to one role; beside the named members its lists of options. */
export interface ParameterSettingMap {
  settingMap?: Readonly<Record<string, SettingConfigItem | undefined>>;
  /** Which settings each page shows. */
  navMap?: Readonly<Record<string, readonly string[] | undefined>>;
  deviceCommonProps?: { phaseNum?: number };
  [optionList: string]: unknown;
}

/** What the device holds, or one time group of it, by setting code. */
export type RawValues = Readonly<Record<string, unknown>>;

/** A setting with the value to be written, as it is shown. */
export type SendItem = SettingConfigItem & { value: Id | boolean; valueName?: string };
