import { removeOnce } from '@/api/removeOnce';
import { deleteTripleDevice, getTripleList } from '@/api/stationApi';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { useLatest } from '@/core/fetch/useLatest';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { showToast } from '@/core/toast/Toast';
import type { TextKey } from '@/i18n/dictionary';
import { deviceLabel } from './deviceLabel';
import type { StationDeviceItem } from './stationDeviceItem';
import { stationDevices } from './stationDevices';

interface DeleteDeviceDialogProps {
  /** The device in question; none hides the dialog. */
  device?: StationDeviceItem;
  /** Where it is listed, to find out what became of a deletion without an answer. */
  stationId?: string;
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
export function DeleteDeviceDialog({ device, stationId, deleteDevice, onDeleted, onClose }: DeleteDeviceDialogProps) {
  const { t } = useI18nFormat();
  const [isBusy, run] = useSubmit();
  const inQuestion = useLatest(() => device);

  const confirm = (asked: StationDeviceItem) =>
    void run(async () => {
      const { id, deviceType } = asked;
      const isGenerator = deviceType === 'DIESEL_GENERATOR';
      await removeOnce(
        id,
        () => (isGenerator ? deleteTripleDevice(id) : deleteDevice({ deviceId: id })),
        async () => {
          if (!stationId) return true;
          const listed = await (isGenerator ? getTripleList(stationId) : stationDevices(stationId));
          return listed.some(({ deviceId }) => deviceId === id);
        },
      );
      showToast({ title: t('overView.deleteDeviceSuccess'), type: 'success' });
      onDeleted();
      // By now the question may be about another device.
      if (inQuestion() === asked) onClose();
    });

  return (
    <ConfirmModal
      visible={!!device}
      title={t('delete.device')}
      about={device && deviceLabel(device)}
      content={device && t(questionAbout(device))}
      isSensitive
      confirmBtnDisabled={isBusy}
      cancel={onClose}
      confirm={() => device && confirm(device)}
    />
  );
}
