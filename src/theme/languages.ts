/** Every language that an edition may offer, under its own name. */
export const languageNames = {
  en: 'English',
  es: 'Español',
  pl: 'Polski',
  pt: 'Português',
  zh: '中文简体',
  de: 'Deutsch',
  it: 'Italiano',
  cs: 'Čeština',
  hu: 'Magyar',
  sv: 'Svenska',
  fr: 'Français',
} as const;

/** The languages that the service writes in. */
export const LanguageMap: Readonly<Record<string, string>> = {
  ...languageNames,
  vi: 'Tiếng Việt',
  hr: 'Hrvatski',
};

export type LanguageCode = keyof typeof languageNames;

export const languageOptions = (...codes: LanguageCode[]) =>
  codes.map((value) => ({ name: languageNames[value], value: value as string }));
