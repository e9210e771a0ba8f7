import BigNumber from 'bignumber.js';

/** Without STRICT, a text that is no number gives NaN instead of throwing. */
const Decimal = BigNumber.clone({ STRICT: false });
type Operand = number | string;

/** Exact decimal arithmetic: 1.1 x 100 is 110. */
export const floatCalculator = {
  add: (a: Operand, b: Operand) => new Decimal(a).plus(b).toNumber(),
  minus: (a: Operand, b: Operand) => new Decimal(a).minus(b).toNumber(),
  accMul: (a: Operand, b: Operand) => new Decimal(a).times(b).toNumber(),
  accDiv: (a: Operand, b: Operand) => new Decimal(a).div(b).toNumber(),
  /** Less than a thousandth may remain. */
  isMultipleOf: (a: Operand, b: Operand) => new Decimal(a).modulo(b).abs().isLessThan(0.001),
};
