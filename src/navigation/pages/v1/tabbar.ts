import type { PageTable } from '../PageTable';

export const v1TabbarPages = {} satisfies PageTable;
