import type { PageTable } from '../PageTable';

export const v1ChecksPages = {} satisfies PageTable;
