import i18next from 'i18next';
import { build } from '@/core/config/build';
import { languageMap } from '@/core/enums/languageMap';
import { createOneIntlNumber } from '@/core/format/formatHelpers';
import { StorageUtils } from '@/core/session/StorageUtils';
import { type DictionaryRecord, dictionaryRecords, type TextKey, textsOf } from '@/i18n/dictionary';
import type { LanguageOption } from '@/theme/editionTheme';

const NAMESPACE = 'transition';

/** The one translation engine, for both interfaces. */
const engine = i18next.createInstance();

void engine.init({
  lng: build.DEFAULT_LANGUAGE,
  fallbackLng: 'en',
  ns: NAMESPACE,
  defaultNS: NAMESPACE,
  resources: {},
  initAsync: false,
  keySeparator: false,
  nsSeparator: false,
  returnNull: false,
  interpolation: { escapeValue: false },
});

export default engine;

/** A key that comes from the server or is put together: not known to have a text. */
export const textKey = (key: string) => key as TextKey;

/** Loads the texts of a language and of English, which stands in where one is missing. */
function addTexts(language: string): void {
  for (const code of [language, 'en']) {
    if (!engine.hasResourceBundle(code, NAMESPACE)) engine.addResourceBundle(code, NAMESPACE, textsOf(code));
  }
}

/** Switches everything that a language touches: texts and number formats. */
export async function switchLanguage(language: string): Promise<void> {
  addTexts(language);
  createOneIntlNumber(language);
  localI18n.locale = language;
  await engine.changeLanguage(language);
}

/** Switches to the stored language, or to the given one when none is stored. */
export async function setLocalLanguage(language: string): Promise<void> {
  const stored = await StorageUtils.get<LanguageOption>('language');
  await switchLanguage(stored?.value || language);
}

/** The text of a key in the current language, else in English, else the key itself. */
export function i18nFormat(key: TextKey, values: Record<string, unknown> | string = {}): string {
  // Many callers hand over a default text; it is never shown.
  if (typeof values !== 'object') return i18nFormat(key);
  // As texts: a number named "count" would make the engine look for plural forms, which no language here has.
  const texts = Object.fromEntries(Object.entries(values).map(([name, value]) => [name, String(value)]));
  return engine.t(key, texts) || key;
}

/** The same with its placeholders left as they are. */
export const plainText = (key: TextKey): string => engine.t(key, { skipInterpolation: true }) || key;

/** One dictionary for each language of the client, from records that hold all languages side by side. */
export function handLanguage(records: DictionaryRecord[]): Record<string, Record<string, string | null | undefined>> {
  return Object.fromEntries(
    Object.keys(languageMap).map((language) => [
      language,
      Object.fromEntries(records.flatMap((record) => (language in record ? [[record.code, record[language]]] : []))),
    ]),
  );
}

export const getAllLanguageList = async () => ({ content: dictionaryRecords() });

/** The current language, for code outside pages, and texts looked up in it. */
export const localI18n = {
  locale: build.DEFAULT_LANGUAGE as string,
  t: (key: TextKey): string => i18nFormat(key),
};
