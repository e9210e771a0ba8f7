import { UserRole } from '@/api/apiConstants';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useStore } from '@/core/store/store';
import { showToast } from '@/core/toast/Toast';

/** Demo users and visitors see what can be done to a device, but may not send it anything. */
export function useSendGuard() {
  const { t } = useI18nFormat();
  const role = useStore(({ app }) => app.appUserInfo.roleType);
  const isLocked = role === UserRole.demo || role === UserRole.visitor;

  return {
    isLocked,
    /** Whether the user may go on; tells those who may not. */
    maySend() {
      if (isLocked) showToast(t(role === UserRole.demo ? 'ctCheck.noAuthor' : 'permission.disable'));
      return !isLocked;
    },
  };
}
