import type { Call } from '../router';

/** Of "de-DE,de;q=0.9" the first word. */
export const languageOf = ({ headers }: Pick<Call, 'headers'>): string =>
  String(headers['accept-language']).split(/[-,]/)[0];
