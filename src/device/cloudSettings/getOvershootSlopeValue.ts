import BigNumber from 'bignumber.js';
import { floatCalculator } from '@/core/format/floatCalculator';
import type { DeviceValues } from '../capabilities/DeviceValues';

/** How steeply the power falls with the frequency between the two points of the curve, in %/Hz. */
export function getOvershootSlopeValue(values: DeviceValues): string {
  const [startPower, endPower, startFrequency, endFrequency] = [
    values.OverFrequencyLoadReductionStartFrequencyPowerForFP,
    values.OverFrequencyLoadReductionEndFrequencyPowerForFP,
    values.OverFrequencyLoadReductionStartFrequencyForFP,
    values.OverFrequencyLoadReductionEndFrequencyForFP,
  ].map((value) => Number(value ?? Number.NaN));
  const { minus, accDiv } = floatCalculator;
  const slope = accDiv(minus(startPower, endPower), Math.abs(minus(startFrequency, endFrequency)));
  return Number.isFinite(slope) ? new BigNumber(slope).toFixed(2) : '--';
}
