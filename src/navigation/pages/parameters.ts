import type { PageTable } from './PageTable';

export const parametersPages = {} satisfies PageTable;
