import type { PageTable } from '../PageTable';

export const v1WizardPages = {} satisfies PageTable;
