import type { PageTable } from '../PageTable';

export const v1StationsPages = {} satisfies PageTable;
