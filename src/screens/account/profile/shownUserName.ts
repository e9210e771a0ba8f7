import type { UserDetail } from '@/core/store/types';

/** What a user is called: the name, else the account's part before the "@". */
export const shownUserName = ({ userName, account }: UserDetail): string =>
  userName || String(account ?? '').split('@')[0];
