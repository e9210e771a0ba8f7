import BigNumber from 'bignumber.js';
import type { DeviceValues } from '../capabilities/DeviceValues';
import { getProtectTimeCoeffBySafetyCode } from '../capabilities/getProtectTimeCoeffBySafetyCode';

// Protection times are shown in milliseconds; the device counts grid periods, whose length follows from the grid code.

export const protectionPeriods = (milliseconds: number, values: DeviceValues): number =>
  new BigNumber(milliseconds)
    .times(getProtectTimeCoeffBySafetyCode(values))
    .integerValue(BigNumber.ROUND_HALF_UP)
    .toNumber();

export const protectionMilliseconds = (periods: number, values: DeviceValues): number =>
  new BigNumber(periods).div(getProtectTimeCoeffBySafetyCode(values)).integerValue(BigNumber.ROUND_HALF_UP).toNumber();
