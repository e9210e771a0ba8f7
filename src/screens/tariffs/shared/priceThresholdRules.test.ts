import type { StrategyPoint } from '@/api/stationApi';
import type { AdvancedDynamicSetting } from '@/api/types';
import { calcMarkValue, generateTimeRangeMap, generateXAxisLabel, getTimeCell } from './priceThresholdRules';

test.each([
  ['OCTOPUS', 48, '23:30-24:00', '00:30'],
  ['ENTSOE', 24, '23:00-24:00', '01:00'],
  [undefined, 24, '23:00-24:00', '01:00'],
])('a day of %s has %d cells', (source, count, last, secondLabel) => {
  const cells = generateTimeRangeMap(getTimeCell(source));
  const labels = generateXAxisLabel(getTimeCell(source));
  expect([cells.length, cells.at(-1)]).toEqual([count, last]);
  expect([labels.length, labels[0], labels[1], labels.at(-1)]).toEqual([
    count + 1,
    '        00:00',
    secondLabel,
    '24:00        ',
  ]);
});

const day = [
  { standardPrice: 0.2, elecPriceType: 'NORMAL' },
  { standardPrice: 0.3, elecPriceType: 'HIGH' },
  { standardPrice: 0.1, elecPriceType: 'LOW' },
  { standardPrice: 0.28, elecPriceType: 'HIGH' },
  { standardPrice: 0.12, elecPriceType: 'LOW' },
] as StrategyPoint[];

test.each<[AdvancedDynamicSetting, number | undefined, number | undefined]>([
  [{ ctrlType: 'TIME_RANGE' }, 0.28, 0.12],
  [{}, 0.28, 0.12],
  [{ ctrlType: 'PERCENTAGE' }, 0.26, 0.14],
  [{ ctrlType: 'PERCENTAGE', abovePercentage: 100, belowPercentage: 0 }, 0.3, 0.1],
  [{ ctrlType: 'FIXED', abovePrice: 0.2, belowPrice: 0.15 }, 0.2, 0.15],
  [{ ctrlType: 'FIXED', abovePrice: 0.05, belowPrice: 0.35 }, 0.1, 0.3],
  [{ ctrlType: 'FIXED', abovePrice: 0.35, belowPrice: 0.05 }, undefined, undefined],
  [{ ctrlType: 'FIXED' }, 0.1, undefined],
])('%j draws lines at %s and %s', (rule, higher, lower) => {
  const rounded = (price?: number) => price && Number(price.toFixed(9));
  const { higherValue, lowerValue } = calcMarkValue(day, rule);
  expect([higherValue, lowerValue].map(rounded)).toEqual([higher, lower]);
});

test('a day without dear hours or without prices has no lines', () => {
  expect(calcMarkValue(day.slice(0, 1), {})).toEqual({});
  expect(calcMarkValue([], { ctrlType: 'PERCENTAGE' })).toEqual({});
});
