import { CloudError } from '@/api/CloudError';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { createLog } from '@/platform/log';
import { showNotice } from '@/platform/notices';

const log = createLog('login');

/** Tells of a failure on the login page. The client has shown what the cloud refused, but leaves a lost network to this page. */
export function tellFailure(failure: unknown): void {
  if (!(failure instanceof CloudError)) {
    log.warn('The login failed:', failure);
    showNotice(i18nFormat('login.fail'));
  } else if (!['refused', 'login expired', 'cancelled'].includes(failure.problem)) {
    showNotice(failure.message);
  }
}
