import { build } from '@/core/config/build';
import { languageMap } from '@/core/enums/languageMap';
import { createOneIntlNumber } from '@/core/format/formatHelpers';
import { StorageUtils } from '@/core/session/StorageUtils';
import { type DictionaryRecord, dictionaryRecords, type TextKey } from '@/i18n/dictionary';
import { loadTexts, textsOf } from '@/i18n/textFiles';
import type { LanguageOption } from '@/theme/editionTheme';

type Texts = Record<string, string | null | undefined>;

const listeners = new Set<() => void>();
/** Texts that came from a server, by language; they go before the client's own. */
const added: Record<string, Texts> = {};

/** The one translation engine, for both interfaces. English stands in where a language has no text. */
const engine = {
  language: build.DEFAULT_LANGUAGE as string,

  textOf(key: string, language: string): string | undefined {
    return added[language]?.[key] || textsOf(language)[key] || added.en?.[key] || textsOf('en')[key] || undefined;
  },

  exists: (key: string): boolean => engine.textOf(key, engine.language) !== undefined,

  addResourceBundle(language: string, texts: Texts): void {
    added[language] = { ...added[language], ...texts };
  },

  changeLanguage(language: string): void {
    engine.language = language;
    for (const tell of listeners) tell();
  },

  /** Tells of every change of language until the returned function is called. */
  subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

export default engine;

/** A key that comes from the server or is put together: not known to have a text. */
export const textKey = (key: string) => key as TextKey;

/** The text of a key with its {{placeholders}} left as they are; the key itself when it has none. */
export const plainText = (key: TextKey, language = engine.language): string => engine.textOf(key, language) ?? key;

/** The text of a key in the current language, its {{placeholders}} replaced by the values given. */
export function i18nFormat(key: TextKey, values?: Record<string, unknown> | string): string {
  const text = plainText(key);
  // Many callers hand over a default text; it is never shown.
  if (typeof values !== 'object') return text;
  return text.replace(/\{\{\s*(\w+)\s*\}\}/g, (placeholder, name) => String(values[name] ?? placeholder));
}

/** The current language, for code outside pages, and texts looked up in it. */
export const localI18n = {
  locale: build.DEFAULT_LANGUAGE as string,
  t: (key: TextKey): string => plainText(key),
};

/** Switches everything that a language touches: texts and number formats. */
export async function switchLanguage(language: string): Promise<void> {
  await loadTexts(language);
  createOneIntlNumber(language);
  localI18n.locale = language;
  engine.changeLanguage(language);
}

/** Switches to the stored language, or to the given one when none is stored. */
export async function setLocalLanguage(language: string): Promise<void> {
  const stored = await StorageUtils.get<LanguageOption>('language');
  await switchLanguage(stored?.value || language);
}

/** One dictionary for each language of the client, from records that hold all languages side by side. */
export function handLanguage(records: DictionaryRecord[]): Record<string, Texts> {
  return Object.fromEntries(
    Object.keys(languageMap).map((language) => [
      language,
      Object.fromEntries(records.flatMap((record) => (language in record ? [[record.code, record[language]]] : []))),
    ]),
  );
}

export const getAllLanguageList = async () => ({ content: await dictionaryRecords() });
