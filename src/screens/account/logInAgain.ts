import { navigate } from '@/core/navigation/rootNavigation';
import { store } from '@/core/store/store';
import { createLog } from '@/platform/log';
import { renewRememberedPassword } from './rememberLogin';

const log = createLog('logInAgain');

/** Leads to the login page after a change of the password. */
export async function logInAgain(account: string, password: string): Promise<void> {
  const { defaultSite } = store.getState().app;
  if (defaultSite) {
    await renewRememberedPassword(defaultSite.code, account, password).catch(() =>
      log.warn('The new password could not be remembered.'),
    );
  }
  navigate('login', { isPasswordChanged: true });
}
