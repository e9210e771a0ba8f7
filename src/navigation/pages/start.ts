import type { PageTable } from './PageTable';

/** What a browser needs at once; all other pages come behind. */
export const startPages = {
  loading: () => require('../loading/LoadingPage').LoadingPage,
  login: () => require('@/screens/account/login/Login').default,
} satisfies PageTable;
