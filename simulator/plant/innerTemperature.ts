/** °C within an inverter that gives so much of what it can. */
export const innerTemperature = (output: number, ratedPower: number): number =>
  Math.round(240 + 220 * (output / ratedPower)) / 10;
