import { columns } from './columns';
import { loadAllTexts, loadTexts, textsOf } from './textFiles';
import type { groups } from './texts';

type KeysOf<Group> = Group extends unknown ? keyof Group : never;

/** Every key that has a text. */
export type TextKey = KeysOf<(typeof groups)[number]>;

/** One record of the dictionary as the server would send it. */
export type DictionaryRecord = { code: string } & Partial<Record<string, string | null>>;

/** The dictionary in the server's form, one record a key with all languages. */
export async function dictionaryRecords(): Promise<DictionaryRecord[]> {
  await loadAllTexts();
  await Promise.all(columns.map(loadTexts));
  return Object.keys(textsOf('en')).map((code) => ({
    code,
    ...Object.fromEntries(columns.map((language) => [language, textsOf(language)[code]])),
  }));
}
