import type { PageTable } from '../PageTable';

export const v1EntryPages = {} satisfies PageTable;
