import { charsAt } from './charsAt';

/** Second generation by its brand characters, which is not the same as a series of the second generation (40, 41). */
export const isGen2Device = (sn: string) => ['50', 'Z1', '70', '84'].includes(charsAt(sn, 1, 14));
