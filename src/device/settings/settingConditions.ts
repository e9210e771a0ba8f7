import { type Series, seriesOf } from '../identity/seriesOf';
import type {
  ByteRule,
  DeviceFact,
  SerialRule,
  SettingCode,
  SettingCondition,
  SettingContext,
  VersionRule,
  Visibility,
} from './settingTypes';

export const judgeTypeEnum = {
  snChar: 'juedeBySnChar',
  version: 'judgeByVersion',
  juedeByParseValue: 'juedeByParseValue',
} as const;

type Subject = SettingCode | DeviceFact;

export const is = (settingCode: Subject, value: number | readonly number[] | readonly string[]): SettingCondition => ({
  settingCode,
  value,
});
export const isNot = (settingCode: Subject, notEqualValue: number): SettingCondition => ({
  settingCode,
  notEqualValue,
});
export const version = (rule: VersionRule): SettingCondition => ({ type: judgeTypeEnum.version, rule });
export const serial = (rule: SerialRule): SettingCondition => ({ type: judgeTypeEnum.snChar, rule });
export const bytes = (rule: ByteRule): SettingCondition => ({ type: judgeTypeEnum.juedeByParseValue, rule });

export type SeriesLists = Partial<Record<Series, readonly SettingCondition[]>>;

/** One list per series; every other series hides the item. */
export function bySeries(lists: SeriesLists): (context: SettingContext) => readonly SettingCondition[] | 'hidden' {
  return ({ sn }) => lists[seriesOf(sn)] ?? 'hidden';
}

/** The conditions that the device at hand has to meet. */
export function conditionsFor(
  prejudgement: Visibility | undefined,
  context: SettingContext,
): readonly SettingCondition[] | 'hidden' {
  return typeof prejudgement === 'function' ? prejudgement(context) : (prejudgement ?? []);
}
