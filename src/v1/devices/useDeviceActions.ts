import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { DeviceRecordV1 } from '@/core/navigation/params/v1/records';
import { navigate } from '@/core/navigation/rootNavigation';
import { useRoleType } from '../core/session';
import { tell } from '../kit/questions';
import { deleteDevice } from './deleteDevice';

/** The ways to edit and to delete a device in a list. Who may not go them is told so. */
export function useDeviceActions(device: DeviceRecordV1, onGone: () => void) {
  const { t } = useI18nFormat();
  const { isGuest, mayChange, isOperator } = useRoleType();
  const refuse = () => void tell(t('remind'), t('noAuthor'));
  // What goes with a master is asked first, and a second press meanwhile would bring a second question.
  const [, run] = useSubmit();
  const remove = () =>
    void run(async () => {
      if (await deleteDevice(device)) onGone();
    });
  return {
    edit: isGuest ? refuse : () => navigate('/pages/station/edit/editDevice', { deviceInfo: device }),
    remove: !mayChange || isOperator ? refuse : remove,
  };
}
