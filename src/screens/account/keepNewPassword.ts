import { store } from '@/core/store/store';
import { createLog } from '@/platform/log';
import { renewRememberedPassword } from './rememberLogin';

const log = createLog('keepNewPassword');

/** The login page offers remembered accounts: with the old password they could not log in. */
export async function keepNewPassword(account: string, password: string): Promise<void> {
  const { defaultSite } = store.getState().app;
  if (!defaultSite) return;
  await renewRememberedPassword(defaultSite.code, account, password).catch(() =>
    log.warn('The new password could not be remembered.'),
  );
}
