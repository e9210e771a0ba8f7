import BigNumber from 'bignumber.js';
import type { AdvancedDynamicSetting } from '@/api/types';
import { decimalFormatter } from '@/core/format/formatHelpers';
import { regexMap } from '../shared/PriceSource';

export type Rule = NonNullable<AdvancedDynamicSetting['ctrlType']>;

/** What the editors of a rule's condition take. */
export interface ConditionProps {
  /** As it is on the page now. */
  rule: AdvancedDynamicSetting;
  source?: string;
  /** Of the prices, such as "€/kWh". */
  unit: string;
  disabled: boolean;
  onChange: (change: AdvancedDynamicSetting) => void;
}

/** Without an exponent, however small it is. */
const digitsOf = (value: unknown) =>
  value === null || value === undefined || value === '' ? '' : new BigNumber(value as number).toFixed();

export const limitText = (value: unknown): string => decimalFormatter(digitsOf(value)) || '--';

/** Where the normal prices begin. Stored limits may cross: then nothing lies between, and both ends are the upper limit. */
export const normalFrom = (below?: number | null, above?: number | null): number | null | undefined =>
  typeof below === 'number' && typeof above === 'number' ? Math.min(below, above) : below;

/** Whether the limits of the rule that is in force can be used. Those of the other rules are only kept. */
export function isWholeCondition(rule: AdvancedDynamicSetting): boolean {
  const fits = (value: unknown, pattern: RegExp) => pattern.test(digitsOf(value));
  const { isInt1To100, isInt0To99, fiveDecimals } = regexMap;
  switch (rule.ctrlType) {
    case 'TIME_RANGE':
      return fits(rule.highPriceCounts, /^\d/) && fits(rule.lowPriceCounts, /^\d/);
    case 'PERCENTAGE':
      return fits(rule.abovePercentage, isInt1To100) && fits(rule.belowPercentage, isInt0To99);
    case 'FIXED':
      return fits(rule.abovePrice, fiveDecimals) && fits(rule.belowPrice, fiveDecimals);
    default:
      return true;
  }
}
