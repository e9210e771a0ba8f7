import { columns } from './columns';
import { groups } from './texts';

const rows = groups.flatMap((group) => Object.entries<readonly string[]>(group));

/** The rows in which some text does not pass, with that text. */
const slips = (isGood: (text: string, language: string, row: readonly string[]) => boolean) =>
  rows.flatMap(([key, row]) =>
    columns.flatMap((language, i) => (isGood(row[i], language, row) ? [] : [`${key} [${language}] ${row[i]}`])),
  );

const sorted = (pattern: RegExp, text: string) => (text.match(pattern) ?? []).sort().join(' ');

test('no key stands in two files', () => {
  const keys = rows.map(([key]) => key);
  expect(keys.filter((key, i) => keys.indexOf(key) !== i)).toEqual([]);
});

test('every text is written in every language', () => {
  expect(slips((text) => text.trim() !== '')).toEqual([]);
});

test('all languages have the same placeholders', () => {
  const placeholders = (text: string) => sorted(/\{\{\w+\}\}|xxx/g, text);
  expect(slips((text, _, [english]) => placeholders(text) === placeholders(english))).toEqual([]);
});

test('all languages state the same numbers', () => {
  const numbers = (text: string) => sorted(/\d+([.,]\d+)?/g, text).replaceAll(',', '.');
  expect(slips((text, _, [english]) => numbers(text) === numbers(english))).toEqual([]);
});

test('Chinese is Chinese and nothing else is', () => {
  const isLatinSentence = (text: string) => /[A-Za-z]+( [A-Za-z]+){2}/.test(text);
  const hasHan = (text: string) => /\p{Script=Han}/u.test(text);
  expect(slips((text, language) => (language === 'zh' ? !isLatinSentence(text) : !hasHan(text)))).toEqual([]);
});
