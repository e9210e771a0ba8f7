import type { PageTable } from '../PageTable';

export const v1FleetPages = {} satisfies PageTable;
