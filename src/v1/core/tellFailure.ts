import { i18nFormat } from '@/core/i18n/i18nCore';
import { showToast } from '@/core/toast/Toast';
import { failureText } from './failureText';
import { isLoginExpired } from './isLoginExpired';

/**
 * Tells of a failure and hands it on: for requests that show no toast, since only their caller knows what it means. Of an
 * expired login the client tells.
 */
export function tellFailure(failure: unknown): never {
  if (!isLoginExpired(failure)) showToast(failureText(failure) || i18nFormat('cloud.serverError'));
  throw failure;
}
