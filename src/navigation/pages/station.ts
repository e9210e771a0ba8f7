import type { PageTable } from './PageTable';

export const stationPages = {} satisfies PageTable;
