import type { PageTable } from '../PageTable';

export const v1AccountPages = {} satisfies PageTable;
