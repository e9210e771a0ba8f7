import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { columns } from '../src/i18n/columns';
import { dictionaryGroups } from '../src/i18n/dictionaryGroups';
import { groups } from '../src/i18n/texts';

type Node = { [name: string]: Node | string };

const languages = ['zh', 'en', 'cs', 'de', 'es', 'it', 'pl', 'pt'] as const;
const onlyChinese = ['inverter.baseInfo.deviceRole', 'inverter.subDevice'];

const hasText = (language: string, key: string) =>
  language === 'zh' ? !key.startsWith('directConnection.ctCheck.') : !onlyChinese.includes(key);

/** The dictionaries have no placeholders: what counts something here only names it there. */
const withoutCount = (text: string) =>
  text
    .split(/:?\s*\{\{\w+\}\}/)
    .map((part) => part.trim())
    .reduce((longest, part) => (part.length > longest.length ? part : longest));

const nodeAt = (root: Node, path: string): Node =>
  path.split('.').reduce((node, name) => {
    node[name] ??= {};
    return node[name] as Node;
  }, root);

/** Writes the built-in dictionary of each language: some of the client's texts, nested by the names in their keys. */
export function buildDictionaries(folder: string): void {
  const rows = Object.fromEntries(groups.flatMap((group) => Object.entries<readonly string[]>(group)));
  mkdirSync(folder, { recursive: true });
  for (const language of languages) {
    const dictionary: Node = {};
    for (const [group, names] of dictionaryGroups) {
      for (const name of names.split(' ')) {
        const key = `${group}.${name}`;
        const text = rows[key][columns.indexOf(language)];
        if (hasText(language, key)) nodeAt(dictionary, group)[name] = text.includes('{{') ? withoutCount(text) : text;
      }
    }
    writeFileSync(join(folder, `${language}.json`), JSON.stringify(dictionary));
  }
}
