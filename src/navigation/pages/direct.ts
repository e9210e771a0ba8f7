import type { PageTable } from './PageTable';

export const directPages = {} satisfies PageTable;
