import type { DeviceValues } from './DeviceValues';

/** Grid codes of 60 Hz grids. */
const fastGridCodes = [11, 19, 20, 22, 34, 38, 39];

/** Grid periods in a millisecond. */
export const getProtectTimeCoeffBySafetyCode = ({ safetySetting }: DeviceValues): 0.05 | 0.06 =>
  fastGridCodes.includes(Number(safetySetting)) ? 0.06 : 0.05;
