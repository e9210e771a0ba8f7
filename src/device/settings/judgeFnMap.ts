import { charsAt } from '../identity/charsAt';

/** Series and power code of the models with a single PV input. */
const singleInput = ['318', '319', '011', '013', '015'];

/** Tests of a value that a condition can name. 0 hides the item. */
export const judgeFnMap = {
  /** Whether the device with this serial number has more than one PV input. */
  judgeMpptBotton: (sn: unknown): 0 | 1 => (singleInput.includes(charsAt(String(sn), 12, 13, 15)) ? 0 : 1),
};
