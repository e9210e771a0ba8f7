import type { columns } from './columns';

export type Texts = Record<string, string>;

/** `npm run generate` writes one file a language; each is read when its language is first used. */
export type TextFiles<File> = Record<(typeof columns)[number], () => File>;
