import { i18nFormat } from '@/core/i18n/i18nCore';
import { directConnect } from '@/core/session/sessionGlobals';
import { showToast } from '@/core/toast/Toast';

/**
 * The dialogs that tell of a lost link put themselves here while they are mounted. "otherDevice": over TCP the session
 * has met another device than its own.
 */
export const linkLostDialogs: { tcp?: () => void; bluetooth?: () => void; otherDevice?: () => void } = {};

/** On the login page a lost link is no surprise: it only counts there while its button is at work. */
export function tellTcpLost(): void {
  if (!directConnect.isLoginPage) linkLostDialogs.tcp?.();
  else if (directConnect.btnLogin) showToast({ title: i18nFormat('login.fail'), duration: 3000 });
}
