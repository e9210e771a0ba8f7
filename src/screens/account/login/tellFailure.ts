import { failureText } from '@/api/failureText';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { createLog } from '@/platform/log';
import { showNotice } from '@/platform/notices';

const log = createLog('tellFailure');

/**
 * Tells of a failure on the login page. The client has shown a refusal, which it throws as a text, but leaves it to this
 * page to tell of a lost network.
 */
export function tellFailure(failure: unknown): void {
  if (failure instanceof Error) {
    log.warn('The login failed:', failure.message);
    showNotice(i18nFormat('login.fail'));
  } else if (typeof failure === 'object' && failure && 'msg' in failure) {
    showNotice(failureText(failure));
  }
}
