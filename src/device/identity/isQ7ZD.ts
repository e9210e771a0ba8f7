import { charsAt } from './charsAt';
import { seriesOf } from './seriesOf';

/** The small grid-tied inverters with a communication module inside. */
export const isQ7ZD = (sn: string): boolean => seriesOf(sn) === '20' && '012'.includes(charsAt(sn, 15) || '-');
