/*
 * Makes up a day of electricity prices and marks each cell of it as dear, normal or cheap.
 * priceDay draws the prices from a fixed curve with noise, seeded by date and bidding zone, so
 * that different days and zones differ. limitsOf turns the rule into two thresholds for just these
 * prices, and every point is then compared with them to find its type and working mode.
 */
import type { AdvancedDynamicSetting, DynamicPriceUserSetting } from '@/api/types';
import { seedOf, smoothNoise } from '../plant/random';
import { modeName } from './timePlan';

export const firstRule: AdvancedDynamicSetting = {
  ctrlType: 'TIME_RANGE',
  highPriceCounts: 4,
  lowPriceCounts: 6,
  abovePercentage: 80,
  belowPercentage: 20,
  abovePrice: null,
  belowPrice: null,
  // 3 kW to the grid; the battery gives up to 5 kW until 20 % are left, and takes up to 5 kW until it holds 90 %.
  highPriceWorkModel: { 53076: '0406', 53077: '00000BB8', 53079: '0032', 53080: '00C8' },
  normalPriceWorkModel: { 53076: '0401', 53077: '00000BB8' },
  lowPriceWorkModel: { 53076: '0402', 53077: '00000BB8', 53079: '0032', 53080: '0384', 53081: '0000' },
  autoExportLimit: false,
};

/**
 * A bell curve: 1 at its centre, about 0.37 one width away from it.
 */
const peak = (hour: number, at: number, width: number) => Math.exp(-(((hour - at) / width) ** 2));

/** Dear in the morning and the evening, cheap when the sun shines, a little different every day. */
const priceAt = (hour: number, seed: number) =>
  0.09 +
  0.06 * peak(hour, 8, 2) +
  0.1 * peak(hour, 19, 2.5) -
  0.07 * peak(hour, 13, 2.5) +
  0.03 * smoothNoise(seed, hour / 3);

/** From which price on a cell is dear, and up to which it is cheap. */
function limitsOf(rule: AdvancedDynamicSetting, prices: readonly number[]) {
  // Sorts a copy, because the caller still needs the prices in the order of the day.
  const sorted = [...prices].sort((a, b) => a - b);
  const [min, max] = [sorted[0], sorted[sorted.length - 1]];
  // With prices from 0.1 to 0.3, 80 percent gives a limit of 0.26.
  const share = (percentage: number) => min + ((max - min) * percentage) / 100;
  // Hours become cells: 4 hours of a day with 48 prices are 8 cells.
  const cells = (hours = 0) => (hours * prices.length) / 24;
  if (rule.ctrlType === 'PERCENTAGE') return [share(rule.abovePercentage ?? 80), share(rule.belowPercentage ?? 20)];
  if (rule.ctrlType === 'FIXED') return [rule.abovePrice ?? 0, rule.belowPrice ?? 0];
  // With 24 prices, 4 dear hours take sorted[20], the fourth highest, and 6 cheap ones sorted[5].
  // Zero hours point outside the array, and the infinite limit then matches no price.
  return [
    sorted[sorted.length - cells(rule.highPriceCounts)] ?? Number.POSITIVE_INFINITY,
    sorted[cells(rule.lowPriceCounts) - 1] ?? Number.NEGATIVE_INFINITY,
  ];
}

const clock = (minutes: number) =>
  [Math.floor(minutes / 60), minutes % 60].map((part) => String(part).padStart(2, '0')).join(':');

/** A day's prices and what the inverter does at each of them. */
export function priceDay(basic: DynamicPriceUserSetting, rule: AdvancedDynamicSetting, date: string) {
  const minutes = basic.source === 'OCTOPUS' ? 30 : 60;
  const unit = basic.unit ?? '€';
  const level = /kr/i.test(unit) ? 11 : 1;
  const seed = seedOf(`${date} ${basic.biddingZone}`);
  const rounded = (price: number) => Number(price.toFixed(5));
  const starts = Array.from({ length: 1440 / minutes }, (_, cell) => cell * minutes);
  // Rounded before the limits are taken, so a price that serves as a limit equals it exactly.
  const prices = starts.map((start) => rounded(level * priceAt(start / 60, seed)));
  const [high, low] = limitsOf(rule, prices);
  const models = {
    HIGH: rule.highPriceWorkModel,
    NORMAL: rule.normalPriceWorkModel,
    LOW: rule.lowPriceWorkModel,
  };
  // Missing fees count as 0. A price of 0.2 with 0.05 for distribution and 20 percent tax costs
  // 0.3 to import.
  const [handling, distribution, tax] = [basic.handlingFee, basic.distributionFee, basic.taxRate].map((fee) =>
    Number(fee ?? 0),
  );
  return {
    points: prices.map((standardPrice, order) => {
      // HIGH is tested first, so it wins when a price meets both limits, as on a day with one flat
      // price.
      const elecPriceType = standardPrice >= high ? 'HIGH' : standardPrice <= low ? 'LOW' : 'NORMAL';
      return {
        order,
        name: clock(starts[order]),
        standardPrice,
        actualImportPrice: rounded((standardPrice + distribution) * (1 + tax / 100)),
        actualExportPrice: rounded(standardPrice - handling),
        workMode: modeName(models[elecPriceType]?.[53076] ?? '') ?? 'GENERAL_MODE',
        elecPriceType,
      };
    }),
    maxPrice: Math.max(...prices),
    minPrice: Math.min(...prices),
    profileUnit: `${unit}/kWh`,
  };
}
