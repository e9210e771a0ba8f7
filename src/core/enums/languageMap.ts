const codes = ['en', 'es', 'pl', 'pt', 'zh', 'de', 'it', 'cs', 'vi', 'hr', 'hu', 'sv', 'fr'] as const;

/** The languages that the translation engine may hold. */
export const languageMap = Object.fromEntries(codes.map((code) => [code, code])) as Record<
  (typeof codes)[number],
  string
>;
