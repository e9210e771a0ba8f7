import type { FieldValue } from './formFieldOption';

interface Item {
  text?: unknown;
  value?: unknown;
}

function itemsOf(value: FieldValue): readonly Item[] {
  if (Array.isArray(value)) return value;
  if (!value) return [];
  if (typeof value !== 'object') return [{ value }];
  return value.value ? [value] : [];
}

/** Scripts that the lists of countries and zones append to names in other letters. */
const appendedScripts = /[\u0590-\u059F\u0600-\u06FF\u0700-\u074F\u0750-\u077F\u07C0-\u07FF]/g;

/** What a page-link field shows of its value: the texts of one or several items, on one line. */
export function pageLinkText(value: FieldValue): string {
  const text = itemsOf(value)
    .map((item) => item.text || item.value)
    .join('/')
    .replace(/\r?\n/g, '');
  // A name that is written in such a script alone stays.
  return text.replace(appendedScripts, '').trim() || text;
}
