import BigNumber from 'bignumber.js';
import type { DynamicPriceUserSetting } from '@/api/types';

/** What is paid for a kWh sold and a kWh bought at a price of the source. */
export function actualPrices(
  price: string,
  { handlingFee, distributionFee, taxRate }: DynamicPriceUserSetting,
): { exportPrice: string; importPrice: string } {
  const withTax = new BigNumber(taxRate || 0).div(100).plus(1);
  return {
    exportPrice: new BigNumber(price).minus(handlingFee || 0).toFixed(5),
    importPrice: new BigNumber(price)
      .plus(distributionFee || 0)
      .times(withTax)
      .toFixed(5),
  };
}
