import type { TextFiles, Texts } from './textFiles.types';

const files: TextFiles<Texts> = {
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

/** To be awaited before a language is used; on phones its texts are at hand. */
export async function loadTexts(_language: string): Promise<void> {}

/** To be awaited before any other page than the first ones is shown; on phones all texts are at hand. */
export async function loadAllTexts(): Promise<void> {}

/** All texts of one language; none for a language that the client is not written in. */
export const textsOf = (language: string): Texts => (language in files ? files[language as keyof typeof files]() : {});
