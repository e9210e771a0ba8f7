import { deleteTripleDevice } from '@/api/stationApi';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { showToast } from '@/core/toast/Toast';
import type { StationDeviceItem } from './stationDeviceItem';

interface DeleteDeviceDialogProps {
  /** The device in question; none hides the dialog. */
  device?: StationDeviceItem;
  /** Deletes anything but a diesel generator. */
  deleteDevice: (query: { deviceId: string }) => Promise<unknown>;
  onDeleted: () => void;
  onClose: () => void;
}

const takesOthersAlong = ({ deviceRole, deviceType }: StationDeviceItem) =>
  deviceRole === 'DEVICE_ROLE_P_MASTER' || ['SMART_DEVICE_COLLECTOR', 'SMART_DEVICE_METER'].includes(deviceType);

/** Asks before a device is deleted from its station. It stays open when that fails. */
export function DeleteDeviceDialog({ device, deleteDevice, onDeleted, onClose }: DeleteDeviceDialogProps) {
  const { t } = useI18nFormat();
  const [isBusy, run] = useSubmit();

  const confirm = ({ id, deviceType }: StationDeviceItem) =>
    void run(async () => {
      await (deviceType === 'DIESEL_GENERATOR' ? deleteTripleDevice(id) : deleteDevice({ deviceId: id }));
      showToast({ title: t('overView.deleteDeviceSuccess'), type: 'success' });
      onDeleted();
      onClose();
    });

  return (
    <ConfirmModal
      visible={!!device}
      title={t('delete.device')}
      content={t(device && takesOthersAlong(device) ? 'confirm.delete.device' : 'device.single.delete.confir.tips')}
      isSensitive
      confirmBtnDisabled={isBusy}
      // Its end must not close the question about another device.
      cancel={isBusy ? undefined : onClose}
      confirm={() => device && confirm(device)}
    />
  );
}
