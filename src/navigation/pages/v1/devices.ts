import type { PageTable } from '../PageTable';

export const v1DevicesPages = {} satisfies PageTable;
