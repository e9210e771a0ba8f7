import BigNumber from 'bignumber.js';
import { floatCalculator } from '@/core/format/floatCalculator';
import { msgDescFormatter } from '@/core/format/formatHelpers';
import { isJSONString } from '@/core/format/isJSONString';
import { mayBeThousands } from '@/core/format/mayBeThousands';
import { parseNumber } from '@/core/format/parseNumber';
import { i18nFormat } from '@/core/i18n/i18nCore';
import type { SettingConfigItem } from './types';

/** Which values a setting takes. */
interface SettingValueRule {
  min?: number | null;
  max?: number | null;
  /** Decimals. */
  presion?: number;
  /** The range in words. */
  desc?: string;
  /** In place of `min` and `max`; the lower bound counts only with `minReach`. */
  multiRule?: readonly { min?: number; max?: number; minReach?: boolean }[] | null;
}

type Judged = Pick<SettingConfigItem, 'settingValueType' | 'settingValueRule'>;
type Scaled = Judged & Pick<SettingConfigItem, 'settingShowCoeff'>;

const ruleOf = (text: string | null | undefined): SettingValueRule => (isJSONString(text) && JSON.parse(text!)) || {};

/** What cannot be judged must not be changed. */
export const hasReadableRule = ({ settingValueRule }: Judged) => !settingValueRule || isJSONString(settingValueRule);

/** What is wrong with a value; empty when nothing is. */
export function checkedValue({ settingValueRule, settingValueType, value }: Judged & { value: unknown }): string {
  if (!settingValueRule || !isJSONString(settingValueRule)) return '';
  const { min, max, desc = '', multiRule } = ruleOf(settingValueRule);
  const text = String(value ?? '');
  if (settingValueType === 'int' && text.includes('.')) return i18nFormat('integer');
  const number = text === '' ? Number.NaN : Number(text);
  const ranges = multiRule?.length
    ? multiRule.map((range) => ({ min: Number.NaN, max: Number.NaN, minReach: false, ...range }))
    : [{ min: min ?? 0, max: max ?? Number.POSITIVE_INFINITY, minReach: true }];
  const isHeld = ranges.some(
    (range) => (range.minReach ? number >= range.min : number > range.min) && number <= range.max,
  );
  return isHeld ? '' : `${i18nFormat('correctRange')}: ${msgDescFormatter(desc)}`;
}

/** A number with the decimals of its rule. What is no number stays as it is. */
export function formatValueMethod(rule: string | null | undefined, value: string): string {
  const { presion } = ruleOf(rule);
  const number = parseNumber(value);
  if (!presion || number === undefined) return value;
  // Adding nothing takes the minus from a zero.
  return new BigNumber(number).decimalPlaces(presion, BigNumber.ROUND_HALF_UP).plus(0).toFixed(presion);
}

/** From here on a register holds no number. */
const UNSET = 65535;

function shownNumber(raw: unknown, { settingValueType, settingShowCoeff, settingValueRule }: Scaled): string {
  if (raw === undefined || raw === null || raw === '') return '';
  const isWhole = settingValueType === 'int';
  if (isWhole && Number(raw) >= UNSET) return '';
  const number = floatCalculator.accDiv(raw as number | string, settingShowCoeff || 1);
  if (!Number.isFinite(number)) return '';
  const exact = new BigNumber(number);
  return isWhole ? exact.toFixed(0, BigNumber.ROUND_HALF_UP) : formatValueMethod(settingValueRule, exact.toFixed());
}

/** A number of the device as it is shown, and what is wrong with it. */
export function dealIntOrFloatData(raw: unknown, item: Scaled): { value: string; errorMessage: string } {
  const value = shownNumber(raw, item);
  return { value, errorMessage: checkedValue({ ...item, value }) };
}

/** What is wrong with "1,000" where it can't be 1 with three decimals and may be meant for a thousand. */
export function thousandsProblem(typed: string, { settingValueType, settingValueRule }: Judged): string {
  // A rule that names no decimals takes any.
  const decimals = settingValueType === 'int' ? 0 : ruleOf(settingValueRule).presion || Number.POSITIVE_INFINITY;
  if (decimals >= 3 || !mayBeThousands(typed)) return '';
  return decimals ? i18nFormat('reserveDecimalPlaces').replace('xxx', String(decimals)) : i18nFormat('integer');
}

/**
 * What was typed as it would be written: a plain number in the decimals of its rule. Nothing for what is no number, nor
 * for what may be meant for another one.
 */
export function writtenNumber(typed: string, item: Judged): string | undefined {
  const { settingValueType, settingValueRule } = item;
  const number = parseNumber(typed);
  if (number === undefined || thousandsProblem(typed, item)) return undefined;
  const isWhole = settingValueType === 'int';
  // The rules of whole numbers refuse any decimals, so these have to stay.
  if (isWhole && settingValueRule && /[.,]/.test(typed)) return typed.trim().replace(',', '.');
  const plain = new BigNumber(number).toFixed();
  return isWhole ? plain : formatValueMethod(settingValueRule, plain);
}

/** Whether what was typed is the number that is shown, however it is written. */
export const isSameNumber = (typed: string, shown: string, item: Judged): boolean =>
  typed === shown || Number(writtenNumber(typed, item)) === Number.parseFloat(shown);
