import type { PageTable } from './PageTable';

export const messagePages = {} satisfies PageTable;
