import type { PageTable } from '../PageTable';

export const v1WarningsPages = {} satisfies PageTable;
