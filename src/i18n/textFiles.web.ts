import type { TextFiles, Texts } from './textFiles.types';

const files: TextFiles<Promise<{ default: Texts }>> = {
  en: () => import('@/generated/texts/en.json'),
  zh: () => import('@/generated/texts/zh.json'),
  es: () => import('@/generated/texts/es.json'),
  pl: () => import('@/generated/texts/pl.json'),
  pt: () => import('@/generated/texts/pt.json'),
  de: () => import('@/generated/texts/de.json'),
  it: () => import('@/generated/texts/it.json'),
  cs: () => import('@/generated/texts/cs.json'),
  hu: () => import('@/generated/texts/hu.json'),
  sv: () => import('@/generated/texts/sv.json'),
  fr: () => import('@/generated/texts/fr.json'),
};

const loaded: Record<string, Texts> = {};

/** To be awaited before a language is used: a browser fetches its texts alone. */
export async function loadTexts(language: string): Promise<void> {
  if (language in files) loaded[language] ??= (await files[language as keyof typeof files]()).default;
}

/** All texts of one language that has been loaded; none for others. */
export const textsOf = (language: string): Texts => loaded[language] ?? {};
