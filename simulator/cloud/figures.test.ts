/*
 * Feeds split with 500 sums scaled by six powers of ten and compares the printed texts as whole
 * hundredths, so that floating-point addition cannot blur an equality; a zero sum must give zero
 * percentages.
 */
import { noise } from '../plant/random';
import { energyUnit, split } from './figures';

it('cuts sums so that the shown parts add up, in kWh and MWh', () => {
  for (let sample = 0; sample < 500; sample++) {
    const whole = Math.round(noise(sample, 1) * 10 ** (2 + (sample % 6))) * 10;
    const { whole: shown, part, rest } = split(whole, Math.round(whole * noise(sample, 2)), energyUnit(whole));
    const hundredths = (text: string) => Math.round(Number(text) * 100);
    expect(hundredths(part.amount) + hundredths(rest.amount)).toBe(hundredths(shown));
    expect(hundredths(part.percent) + hundredths(rest.percent)).toBe(whole > 0 ? 10_000 : 0);
    expect(hundredths(rest.amount)).toBeGreaterThanOrEqual(0);
  }
});
