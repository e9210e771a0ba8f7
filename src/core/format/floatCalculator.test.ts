import { floatCalculator } from './floatCalculator';

const { add, minus, accMul, accDiv } = floatCalculator;

test.each([
  [add, 0.1, 0.2, 0.3],
  [add, 1.005, 2, 3.005],
  [add, '1.50', '2.5', 4],
  [add, -1.25, 0.5, -0.75],
  [minus, 0.3, 0.1, 0.2],
  [minus, 1, 0.9, 0.1],
  [accMul, 1.1, 100, 110],
  [accMul, 0.57, 10, 5.7],
  [accMul, 1.15, 0.06, 0.069],
  [accDiv, 120, 0.06, 2000],
  [accDiv, 12.5, 0.05, 250],
  [accDiv, 1, 3, 0.3333333333333333],
  [accDiv, 7, 0, Number.POSITIVE_INFINITY],
  [accDiv, 0, 0, Number.NaN],
  [accMul, '1,5', 10, Number.NaN],
])('%p of %p and %p is %p', (calculate, a, b, expected) => {
  expect(calculate(a, b)).toBe(expected);
});

test.each([
  [10, 5, true],
  [11, 5, false],
  [-10, 5, true],
  [-11, 5, false],
  [0.3, 0.1, true],
  ['0.25', '0.05', true],
  [0.31, 0.1, false],
  [5, 0, false],
])('%p is a multiple of %p: %p', (a, b, expected) => {
  expect(floatCalculator.isMultipleOf(a, b)).toBe(expected);
});
