import type { FamilyFact } from '../identity/families';
import { familyOf, sinceWhen } from '../identity/familyOf';
import { firmwareOf } from './settingConditions';
import type { SettingCode, SettingCondition, Visibility } from './settingTypes';

/** Settings that came with some firmware. */
const facts = {
  OffGridParallelNumber: 'offGridParallel',
  OffGridParallelAddress: 'offGridParallel',
  GridPhaseSequence: 'phaseSequence',
  Switch_14a: 'remoteInputs',
  RCRMode: 'remoteInputs',
} satisfies Partial<Record<SettingCode, FamilyFact>>;

interface VersionList {
  sn?: string;
  code: string;
  prejudgement: readonly SettingCondition[];
}

/** Adds the oldest firmware that the family needs for the setting; without a minimum the list is returned itself. */
export function handleVersionJudgement({ sn = '', code, prejudgement }: VersionList): readonly SettingCondition[] {
  const fact: FamilyFact | undefined = facts[code as keyof typeof facts];
  const minimum = fact ? firmwareOf(sinceWhen(sn, fact)) : [];
  return minimum.length ? [...prejudgement, ...minimum] : prejudgement;
}

/** Hidden for families that lack it. One that nobody here knows yet may have it. */
export function sinceFirmware(code: keyof typeof facts, prejudgement: readonly SettingCondition[]): Visibility {
  return ({ sn }) =>
    familyOf(sn) && !sinceWhen(sn, facts[code]) ? 'hidden' : handleVersionJudgement({ sn, code, prejudgement });
}
