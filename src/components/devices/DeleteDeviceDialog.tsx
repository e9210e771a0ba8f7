import { useState } from 'react';
import { deleteTripleDevice } from '@/api/stationApi';
import ConfirmModal from '@/components/kit/dialogs/ConfirmModal';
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
  const [isBusy, setBusy] = useState(false);

  const confirm = async () => {
    if (!device) return;
    const { id, deviceType } = device;
    setBusy(true);
    try {
      await (deviceType === 'DIESEL_GENERATOR' ? deleteTripleDevice(id) : deleteDevice({ deviceId: id }));
      showToast({ title: t('overView.deleteDeviceSuccess'), type: 'success' });
      onDeleted();
      onClose();
    } catch {
      // The client has told of the failure.
    } finally {
      setBusy(false);
    }
  };

  return (
    <ConfirmModal
      visible={!!device}
      title={t('delete.device')}
      content={t(device && takesOthersAlong(device) ? 'confirm.delete.device' : 'device.single.delete.confir.tips')}
      isSensitive
      confirmBtnDisabled={isBusy}
      cancel={onClose}
      confirm={() => void confirm()}
    />
  );
}
