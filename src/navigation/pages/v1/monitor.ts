import type { PageTable } from '../PageTable';

export const v1MonitorPages = {} satisfies PageTable;
