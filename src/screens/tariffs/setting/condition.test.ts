import type { AdvancedDynamicSetting } from '@/api/types';
import { isWholeCondition, limitText, normalFrom } from './condition';
import { pushThreshold } from './pushThreshold';

test.each([
  // the upper one is set, the lower one has to stay below
  [30, 50, -1, 29],
  [80, 80, -1, 79],
  [80, 20, -1, 20],
  [0.3, 0.35, -0.01, 0.29],
  [0, 0.2, -0.01, -0.01],
  // the other way round
  [80, 80, 1, 81],
  [99, 60, 1, 100],
  [0.5, 0.5, 0.01, 0.51],
  [20, 80, 1, 80],
  [null, 80, 1, 80],
  [20, undefined, 1, null],
])('%s moves %s by %s to %s', (changed, other, step, moved) => {
  expect(pushThreshold(changed, other, step)).toBe(moved);
});

test.each<[AdvancedDynamicSetting, boolean]>([
  [{ ctrlType: 'TIME_RANGE', highPriceCounts: 0, lowPriceCounts: 1.5 }, true],
  [{ ctrlType: 'TIME_RANGE', highPriceCounts: 4 }, false],
  [{ ctrlType: 'PERCENTAGE', abovePercentage: 100, belowPercentage: 0 }, true],
  [{ ctrlType: 'PERCENTAGE', abovePercentage: 0, belowPercentage: 100 }, false],
  [{ ctrlType: 'PERCENTAGE', abovePercentage: 80.5, belowPercentage: 20 }, false],
  [{ ctrlType: 'PERCENTAGE', abovePercentage: null, belowPercentage: 20 }, false],
  [{ ctrlType: 'FIXED', abovePrice: 0.00001, belowPrice: -0.05 }, true],
  [{ ctrlType: 'FIXED', abovePrice: 0.123456, belowPrice: 0 }, false],
  [{ highPriceCounts: 4 }, true],
])('%j can be used: %s', (rule, isWhole) => {
  expect(isWholeCondition(rule)).toBe(isWhole);
});

test('a limit is written with all its digits', () => {
  expect([0.00001, -0.2, 0, null].map(limitText)).toEqual(['0.00001', '-0.2', '0', '--']);
});

test.each([
  [0.3, 0.35, 0.3],
  [0.35, 0.3, 0.3],
  [-0.05, 0, -0.05],
  [0.35, null, 0.35],
  [null, 0.3, null],
])('below %s and above %s, what is normal begins at %s', (below, above, start) => {
  expect(normalFrom(below, above)).toBe(start);
});
