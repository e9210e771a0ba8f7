import type { PageTable } from './PageTable';

export const maintenancePages = {} satisfies PageTable;
