import type { TextFiles, Texts } from './textFiles.types';

type Files = TextFiles<Promise<{ default: Texts }>>;

/** What the first pages say. */
const firstFiles: Files = {
  en: () => import('@/generated/firstTexts/en.json'),
  zh: () => import('@/generated/firstTexts/zh.json'),
  es: () => import('@/generated/firstTexts/es.json'),
  pl: () => import('@/generated/firstTexts/pl.json'),
  pt: () => import('@/generated/firstTexts/pt.json'),
  de: () => import('@/generated/firstTexts/de.json'),
  it: () => import('@/generated/firstTexts/it.json'),
  cs: () => import('@/generated/firstTexts/cs.json'),
  hu: () => import('@/generated/firstTexts/hu.json'),
  sv: () => import('@/generated/firstTexts/sv.json'),
  fr: () => import('@/generated/firstTexts/fr.json'),
};

const allFiles: Files = {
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

let files = firstFiles;
const loaded: Record<string, Texts> = {};

/** To be awaited before a language is used: a browser fetches its texts alone. */
export async function loadTexts(language: string): Promise<void> {
  if (!(language in files)) return;
  const asked = files;
  const { default: texts } = await asked[language as keyof Files]();
  if (asked === files) loaded[language] = texts;
  else await loadTexts(language);
}

/** To be awaited before any other page than the first ones is shown. */
export async function loadAllTexts(): Promise<void> {
  files = allFiles;
  await Promise.all(Object.keys(loaded).map(loadTexts));
}

/** All texts of one language that has been loaded; none for others. */
export const textsOf = (language: string): Texts => loaded[language] ?? {};
