import type { PageTable } from './PageTable';

export const organisationPages = {} satisfies PageTable;
