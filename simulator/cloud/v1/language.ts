/*
 * Finds the caller's language in the accept-language header, and its words.
 */
import type { Call } from '../router';
import { wordsIn } from '../words';

export const languageOf = ({ headers }: Call) => String(headers['accept-language']).split(/[-,]/)[0];
export const wordsFor = (call: Call) => wordsIn(languageOf(call));
