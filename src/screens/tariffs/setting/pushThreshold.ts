import BigNumber from 'bignumber.js';

/**
 * The other threshold once this one has been set: where it stands on the wrong side, it makes way. A negative step keeps
 * it below, a positive one above.
 */
export function pushThreshold(changed: number | null, other: number | null | undefined, step: number): number | null {
  if (changed === null || other === null || other === undefined) return other ?? null;
  return (other - changed) * step > 0 ? other : new BigNumber(changed).plus(step).toNumber();
}
