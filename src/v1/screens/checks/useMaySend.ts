import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { showToast } from '@/core/toast/Toast';
import { useRoleType } from '@/v1/core/session';

/** Whether the user may send something to a device; tells demo users that they may not. */
export function useMaySend(): () => boolean {
  const { t } = useI18nFormat();
  const { isDemoUser } = useRoleType();
  return () => {
    if (isDemoUser) showToast(t('noAuthor'));
    return !isDemoUser;
  };
}
