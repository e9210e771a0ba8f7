import { columns } from './columns';
import { groups } from './texts';

type KeysOf<Group> = Group extends unknown ? keyof Group : never;

/** Every key that has a text. */
export type TextKey = KeysOf<(typeof groups)[number]>;

/** One record of the dictionary as the server would send it. */
export type DictionaryRecord = { code: string } & Partial<Record<string, string | null>>;

const rows = () => groups.flatMap((group) => Object.entries(group));

/** All texts of one language; nothing for a language that has no column. */
export function textsOf(language: string): Record<string, string> {
  const column = (columns as readonly string[]).indexOf(language);
  return column < 0 ? {} : Object.fromEntries(rows().map(([key, row]) => [key, row[column]]));
}

/** The dictionary in the server's form, one record a key with all languages. */
export const dictionaryRecords = (): DictionaryRecord[] =>
  rows().map(([code, row]) => ({ code, ...Object.fromEntries(columns.map((language, i) => [language, row[i]])) }));
