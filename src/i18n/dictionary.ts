import { columns } from './columns';
import type { groups } from './texts';

type KeysOf<Group> = Group extends unknown ? keyof Group : never;

/** Every key that has a text. */
export type TextKey = KeysOf<(typeof groups)[number]>;

/** One record of the dictionary as the server would send it. */
export type DictionaryRecord = { code: string } & Partial<Record<string, string | null>>;

type Texts = Record<string, string>;

/** `npm run generate` writes these files; each is read when its language is first used. */
const files: Record<(typeof columns)[number], () => Texts> = {
  en: () => require('@/generated/texts/en.json'),
  zh: () => require('@/generated/texts/zh.json'),
  es: () => require('@/generated/texts/es.json'),
  pl: () => require('@/generated/texts/pl.json'),
  pt: () => require('@/generated/texts/pt.json'),
  de: () => require('@/generated/texts/de.json'),
  it: () => require('@/generated/texts/it.json'),
  cs: () => require('@/generated/texts/cs.json'),
  hu: () => require('@/generated/texts/hu.json'),
  sv: () => require('@/generated/texts/sv.json'),
  fr: () => require('@/generated/texts/fr.json'),
};

/** All texts of one language; none for a language that has no column. */
export const textsOf = (language: string): Texts => (language in files ? files[language as keyof typeof files]() : {});

/** The dictionary in the server's form, one record a key with all languages. */
export const dictionaryRecords = (): DictionaryRecord[] =>
  Object.keys(textsOf('en')).map((code) => ({
    code,
    ...Object.fromEntries(columns.map((language) => [language, textsOf(language)[code]])),
  }));
