import { i18nFormat } from '@/core/i18n/i18nCore';
import type { DeviceRecordV1, IdV1 } from '@/core/navigation/params/v1/records';
import { showToast } from '@/core/toast/Toast';
import { deleteDeviceV1, queryMonitorDeviceList } from '../api/device';
import { askToDelete } from '../kit/askToDelete';
import { parallelRole } from './deviceCodes';

/** A master goes with its slaves. */
async function idsOf({ id, masterOrSlave, stationId = '' }: DeviceRecordV1): Promise<IdV1[]> {
  if (masterOrSlave !== parallelRole.master) return [id];
  const others = await queryMonitorDeviceList({ stationId });
  return [id, ...others.filter(({ parentId }) => String(parentId) === String(id)).map((slave) => slave.id)];
}

/** Deletes a device if the user means it; whether that was done. */
export async function deleteDevice(device: DeviceRecordV1): Promise<boolean> {
  const hasOthers = [3, 4, 5].includes(device.deviceType ?? 0);
  const isDone = await askToDelete({
    title: i18nFormat('deleteDeviceRemind'),
    text: i18nFormat(hasOthers ? 'delSmartDeviceRemind' : 'delDeviceDetailMsg'),
    label: i18nFormat('deviceName'),
    name: device.deviceName,
    work: async () => deleteDeviceV1(await idsOf(device)),
  });
  if (isDone) showToast({ title: i18nFormat('deleteSuccess'), type: 'success' });
  return isDone;
}
