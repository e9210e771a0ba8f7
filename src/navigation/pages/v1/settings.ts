import type { PageTable } from '../PageTable';

export const v1SettingsPages = {} satisfies PageTable;
