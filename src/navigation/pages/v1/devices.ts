import type { PageTable } from '../PageTable';

export const v1DevicesPages = {
  '/pages/filter/index': () => require('@/v1/screens/filter/FilterPage').default,
} satisfies PageTable;
