import type { ByteRule } from '../capabilities/checkByteParts';
import type { SerialRule } from '../capabilities/judgeBySnEquation';
import type { FamilyFact, Since } from '../identity/families';
import { asksFirmware, sinceWhen } from '../identity/familyOf';
import type {
  DeviceFact,
  SettingCode,
  SettingCondition,
  SettingContext,
  VersionRule,
  Visibility,
} from './settingTypes';

export const judgeTypeEnum = {
  deviceInfo: 'judgeByDeviceInfo',
  snChar: 'juedeBySnChar',
  version: 'judgeByVersion',
  odm: 'judgeByOdm',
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

/** The conditions that the firmware has to meet. */
export const firmwareOf = (since: Since, always?: boolean): readonly SettingCondition[] =>
  typeof since === 'boolean'
    ? []
    : Object.entries(since).map(([part, oldest]) => ({ ...version(`${part as 'arm' | 'dsp'} >= ${oldest}`), always }));

/** The conditions under which a device has what came to its family with some firmware; none: its family lacks it. */
export function conditionsSince(sn: string, fact: FamilyFact): readonly SettingCondition[] | undefined {
  const since = sinceWhen(sn, fact);
  return since ? firmwareOf(since, asksFirmware(sn)) : undefined;
}

/** Hidden for families that lack it; the others show it from their firmware on, under these conditions. */
export const since =
  (fact: FamilyFact, ...conditions: readonly SettingCondition[]) =>
  ({ sn }: Pick<SettingContext, 'sn'>): readonly SettingCondition[] | 'hidden' => {
    const firmware = conditionsSince(sn, fact);
    return firmware ? [...conditions, ...firmware] : 'hidden';
  };

/** The conditions that the device at hand has to meet. */
export function conditionsFor(
  prejudgement: Visibility | undefined,
  context: SettingContext,
): readonly SettingCondition[] | 'hidden' {
  return typeof prejudgement === 'function' ? prejudgement(context) : (prejudgement ?? []);
}
