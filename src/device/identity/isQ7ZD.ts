import { isKnownModel, kindOf } from './familyOf';

/** The small grid-tied inverters with a communication module inside. */
export const isQ7ZD = (sn: string): boolean => kindOf(sn) === 'small' && isKnownModel(sn);
