import BigNumber from 'bignumber.js';
import { charsAt } from '../identity/charsAt';

/** Brands whose inverters may not draw power from the grid by their export limit. */
const exportOnlyBrands = ['50', 'Z1', '70', '84', '60'];

/** The export limits in kW that an inverter takes: from a tenth of its rated power drawn to five times of it fed in. */
export function getUpPowerPctRange(sn: string, ratedKw: number): { start: number; end: number } {
  if (exportOnlyBrands.includes(charsAt(sn, 1, 14))) return { start: 0, end: ratedKw };
  const rated = new BigNumber(ratedKw);
  return { start: 0 - rated.div(10).dp(1, BigNumber.ROUND_HALF_UP).toNumber(), end: rated.times(5).toNumber() };
}
