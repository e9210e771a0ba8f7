import type { DynamicPriceUserSetting } from '@/api/types';
import { parseNumber } from '@/core/format/parseNumber';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { getPriceSourceSetting } from '../shared/PriceSource';

export type Charge = 'handlingFee' | 'distributionFee' | 'taxRate';

/** What is added to the price of the source, as texts with a point before the decimals. */
export type Charges = Record<Charge, string>;

const TAX_DECIMALS = 3;

/** What is wrong with a fee or a tax rate; nothing when it is good. */
export function verifyFee(text: string, decimals: number, mayBeEmpty: boolean): string {
  if (!text && mayBeEmpty) return '';
  if (!((parseNumber(text) ?? -1) >= 0)) return i18nFormat('base.nonNegativeNumber');
  const { length } = text.split('.')[1] ?? '';
  return length > decimals ? i18nFormat('reserveDecimalPlaces').replace('xxx', String(decimals)) : '';
}

const plainNumber = (text: string) => text.replace(/^\+/, '').replace(/^\./, '0.').replace(/\.$/, '');

/** What is wrong with the charges, by field. How many decimals a fee may have depends on where the prices come from. */
export function verifyCharges(
  { handlingFee, distributionFee, taxRate }: Charges,
  market: Pick<DynamicPriceUserSetting, 'source' | 'countryId'>,
  mayBeEmpty: boolean,
): Charges {
  const decimals = getPriceSourceSetting({ ...market, key: 'feeDecimal' });
  return {
    handlingFee: verifyFee(handlingFee, decimals, mayBeEmpty),
    distributionFee: verifyFee(distributionFee, decimals, mayBeEmpty),
    taxRate: verifyFee(taxRate, TAX_DECIMALS, mayBeEmpty),
  };
}

/** The charges as numbers are written: what was typed as "+5," is "5". */
export const sentCharges = ({ handlingFee, distributionFee, taxRate }: Charges): Charges => ({
  handlingFee: plainNumber(handlingFee),
  distributionFee: plainNumber(distributionFee),
  taxRate: plainNumber(taxRate),
});

export const hasError = (errors: Charges): boolean => Object.values(errors).some(Boolean);

/** The charges of a stored setting. */
export const chargesOf = (setting: DynamicPriceUserSetting): Charges => ({
  handlingFee: String(setting.handlingFee ?? '0.00'),
  distributionFee: String(setting.distributionFee ?? '0.00'),
  taxRate: String(setting.taxRate ?? '0.000'),
});
