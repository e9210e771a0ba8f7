import { useRef } from 'react';
import { deleteTripleDevice } from '@/api/stationApi';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { showToast } from '@/core/toast/Toast';
import type { TextKey } from '@/i18n/dictionary';
import { deviceLabel } from './deviceLabel';
import type { StationDeviceItem } from './stationDeviceItem';

interface DeleteDeviceDialogProps {
  /** The device in question; none hides the dialog. */
  device?: StationDeviceItem;
  /** Deletes anything but a diesel generator. */
  deleteDevice: (query: { deviceId: string }) => Promise<unknown>;
  onDeleted: () => void;
  onClose: () => void;
}

/** With some devices go those that are connected through them. */
const questionAbout = ({ deviceRole, deviceType }: StationDeviceItem): TextKey =>
  deviceRole === 'DEVICE_ROLE_P_MASTER' || ['SMART_DEVICE_COLLECTOR', 'SMART_DEVICE_METER'].includes(deviceType)
    ? 'confirm.delete.device'
    : 'device.single.delete.confir.tips';

/** Asks before a device is deleted from its station. It stays open when that fails. */
export function DeleteDeviceDialog({ device, deleteDevice, onDeleted, onClose }: DeleteDeviceDialogProps) {
  const { t } = useI18nFormat();
  const [isBusy, run] = useSubmit();
  const inQuestion = useRef(device);
  inQuestion.current = device;

  const confirm = (asked: StationDeviceItem) =>
    void run(async () => {
      const { id, deviceType } = asked;
      await (deviceType === 'DIESEL_GENERATOR' ? deleteTripleDevice(id) : deleteDevice({ deviceId: id }));
      showToast({ title: t('overView.deleteDeviceSuccess'), type: 'success' });
      onDeleted();
      // By now the question may be about another device.
      if (inQuestion.current === asked) onClose();
    });

  return (
    <ConfirmModal
      visible={!!device}
      title={t('delete.device')}
      content={device && `${deviceLabel(device)}\n${t(questionAbout(device))}`}
      isSensitive
      confirmBtnDisabled={isBusy}
      cancel={onClose}
      confirm={() => device && confirm(device)}
    />
  );
}
