/** The languages that every text is written in, in the order of the columns. */
export const columns = ['en', 'zh', 'es', 'pl', 'pt', 'de', 'it', 'cs', 'hu', 'sv', 'fr'] as const;

export type TextRow = readonly [
  en: string,
  zh: string,
  es: string,
  pl: string,
  pt: string,
  de: string,
  it: string,
  cs: string,
  hu: string,
  sv: string,
  fr: string,
];

export type TextGroup = Record<string, TextRow>;
