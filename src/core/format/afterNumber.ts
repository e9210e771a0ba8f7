const closePercent = ['en', 'zh', 'pl', 'it', 'hu'];

/** A unit as it follows a number: after a blank that keeps the two together, but for the percent sign of some languages. */
export const afterNumber = (unit: string, language: string): string =>
  unit === '%' && closePercent.includes(language) ? unit : `\u00A0${unit.replace('℃', '°C')}`;
