import type { PageTable } from '../PageTable';

export const v1ControllerPages = {} satisfies PageTable;
