import type { PageTable } from './PageTable';

export const intelligentPages = {} satisfies PageTable;
