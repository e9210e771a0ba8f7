import type { Patience } from './httpClient';

/** For what is asked while the user waits with a page that can't be left. */
export const patience: Patience = { timeout: 10_000, retry: 0 };
