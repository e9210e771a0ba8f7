import { columns, type TextRow } from '@/i18n/columns';
import type { TextKey } from '@/i18n/dictionary';
import { groups } from '@/i18n/texts';

const texts: Record<string, TextRow> = Object.assign({}, ...groups);

/** What the server says in the same words as the client. */
export const wordsIn = (language: unknown) => {
  const column = Math.max((columns as readonly unknown[]).indexOf(language), 0);
  return (key: TextKey): string => texts[key]?.[column] ?? key;
};
