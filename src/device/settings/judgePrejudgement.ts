import { InverterTypeEnum } from '@/core/enums/InverterTypeEnum';
import { checkByteParts } from '../capabilities/checkByteParts';
import { judgeBySnEquation } from '../capabilities/judgeBySnEquation';
import { versionHolds, versionMatters } from './judgeByVersion';
import { judgeFnMap } from './judgeFnMap';
import { conditionsFor, judgeTypeEnum } from './settingConditions';
import type {
  CurrentValue,
  DeviceFact,
  SettingCode,
  SettingCondition,
  SettingContext,
  Visibility,
} from './settingTypes';

/** A setting, a section or a page: whatever is shown under conditions. */
export interface Conditional {
  prejudgement?: Visibility;
  stepVersionCheck?: false;
}

function subjectValue(subject: SettingCode | DeviceFact, context: SettingContext): CurrentValue {
  if (subject === 'sn' || subject === 'deviceType' || subject === 'phase' || subject === 'modelType') {
    return context[subject];
  }
  return context.current(subject);
}

const sameText = (value: CurrentValue, wanted: number | string) =>
  value !== undefined && String(value) === String(wanted);

function isAmong(value: CurrentValue, list: readonly (number | string)[]): boolean {
  if (value === undefined || value === null || value === '') return false;
  return list.some((member) => (typeof member === 'number' ? Number(value) === member : value === member));
}

function holds(condition: SettingCondition, item: Conditional, context: SettingContext): boolean {
  if ('notEqualValue' in condition)
    return !sameText(subjectValue(condition.settingCode, context), condition.notEqualValue);
  if ('value' in condition) {
    const value = subjectValue(condition.settingCode, context);
    if (condition.value instanceof RegExp) return condition.value.test(String(value ?? ''));
    return typeof condition.value === 'number' ? sameText(value, condition.value) : isAmong(value, condition.value);
  }
  if ('funKey' in condition) {
    return judgeFnMap[condition.funKey](subjectValue(condition.settingCode, context)) !== 0;
  }
  switch (condition.type) {
    case judgeTypeEnum.snChar:
      return judgeBySnEquation(context.sn, condition.rule);
    case judgeTypeEnum.juedeByParseValue:
      return checkByteParts({ [condition.rule.settingCode]: context.read(condition.rule.settingCode) }, condition.rule);
    case judgeTypeEnum.version:
      if (context.deviceType !== InverterTypeEnum.STORAGE_INVERTER) return true;
      return (
        (item.stepVersionCheck !== false && !condition.always && !versionMatters(context.sn)) ||
        versionHolds(condition.rule, context)
      );
    default:
      return true;
  }
}

/** Whether the device at hand shows the item. */
export function judgePrejudgement(item: Conditional, context: SettingContext): boolean {
  const conditions = conditionsFor(item.prejudgement, context);
  return conditions !== 'hidden' && conditions.every((condition) => holds(condition, item, context));
}
