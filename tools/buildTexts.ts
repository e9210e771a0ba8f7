import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { columns } from '../src/i18n/columns';
import { groups } from '../src/i18n/texts';

/** Writes the texts of each language into a file of its own, so that a start reads only the language in use. */
export function buildTexts(folder: string, isWanted = (_key: string) => true): void {
  const rows = groups.flatMap((group) => Object.entries(group)).filter(([key]) => isWanted(key));
  mkdirSync(folder, { recursive: true });
  columns.forEach((language, column) => {
    const texts = Object.fromEntries(rows.map(([key, row]) => [key, row[column]]));
    writeFileSync(join(folder, `${language}.json`), JSON.stringify(texts));
  });
}
