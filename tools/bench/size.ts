import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { allPages } from '../../src/navigation/pages/allPages';

/** In bytes, what phones may download: so much with the first 35 pages, and so much for each further one. */
const PHONE_LIMIT = 5_200_000 + 16_000 * (Object.keys(allPages).length - 35);
/** In bytes, the browser's first piece, however many pages there are, and any that follows it. */
const WEB_LIMITS = { first: 1_100_000, following: 2_000_000 };

const filesIn = (folder: string, ending: string) =>
  readdirSync(folder)
    .filter((name) => name.endsWith(ending))
    .map((name) => ({ name, size: statSync(join(folder, name)).size }))
    .sort((a, b) => b.size - a.size);

function line(what: string, size: number, limit: number): string {
  const [measured, allowed] = [size, limit].map((bytes) => (bytes / 1e6).toFixed(2));
  return `${what}: ${measured} MB (limit ${allowed} MB): ${size <= limit ? 'good' : 'TOO LARGE'}`;
}

/** What has to be downloaded, beside its budget. */
export function benchSize(): string[] {
  const web = filesIn('dist/web/_expo/static/js/web', '.js');
  const first = web.find(({ name }) => name.startsWith('index-'))!;
  const [following] = web.filter((file) => file !== first);
  return [
    line("the browser's first piece", first.size, WEB_LIMITS.first),
    line(`the largest that follows, ${following.name.split('-')[0]}`, following.size, WEB_LIMITS.following),
    ...['android', 'ios'].map((phone) =>
      line(`bytecode for ${phone}`, filesIn(`dist/phone/_expo/static/js/${phone}`, '.hbc')[0].size, PHONE_LIMIT),
    ),
  ];
}
