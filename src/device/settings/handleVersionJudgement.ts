import { type Series, seriesOf } from '../identity/seriesOf';
import { version } from './settingConditions';
import type { SettingCode, SettingCondition, VersionRule, Visibility } from './settingTypes';

type Minimum = readonly VersionRule[];
const arm6: Minimum = ['arm >= 6'];
const arm4: Minimum = ['arm >= 4'];
const offGridParallel = {
  '30': ['arm >= 6', 'dsp >= 4'],
  '31': ['arm >= 6', 'dsp >= 3'],
  '32': ['arm >= 5', 'dsp >= 5'],
  '40': ['arm >= 3', 'dsp >= 1'],
  '41': ['arm >= 3', 'dsp >= 2'],
} satisfies Partial<Record<Series, Minimum>>;

/** The oldest firmware that knows a setting, by setting and series. */
const minimums = {
  OffGridParallelNumber: offGridParallel,
  OffGridParallelAddress: offGridParallel,
  GridPhaseSequence: {
    '30': ['arm >= 6', 'dsp >= 4'],
    '32': ['arm >= 5', 'dsp >= 5'],
    '41': ['arm >= 4', 'dsp >= 2'],
  },
  Switch_14a: { '30': arm6, '31': arm6, '32': arm6, '40': arm4, '41': arm4 },
  RCRMode: { '30': arm6, '31': arm6, '32': arm6, '40': arm4, '41': arm4 },
} satisfies Partial<Record<SettingCode, Partial<Record<Series, Minimum>>>>;

interface VersionList {
  sn?: string;
  code: string;
  prejudgement: readonly SettingCondition[];
}

/** Adds the oldest firmware that the series needs for the setting; without a minimum the list is returned itself. */
export function handleVersionJudgement({ sn = '', code, prejudgement }: VersionList): readonly SettingCondition[] {
  const bySeries: Partial<Record<Series, Minimum>> | undefined = minimums[code as keyof typeof minimums];
  const rules = bySeries?.[seriesOf(sn)];
  return rules ? [...prejudgement, ...rules.map(version)] : prejudgement;
}

export function sinceFirmware(code: keyof typeof minimums, prejudgement: readonly SettingCondition[]): Visibility {
  return ({ sn }) => handleVersionJudgement({ sn, code, prejudgement });
}
