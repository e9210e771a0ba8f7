/** The languages of the legacy interface with their locale tags. */
export const languageMapV1: Partial<Record<string, string>> = {
  zh: 'zh-CN',
  en: 'en-US',
  es: 'es-ES',
  pt: 'pt-PT',
  pl: 'pl-PL',
  vi: 'vi-VN',
  it: 'it-IT',
  hr: 'hr-HR',
  de: 'de-DE',
  cs: 'cs-CZ',
};
