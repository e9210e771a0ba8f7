import { removeOnce } from '@/api/removeOnce';
import { i18nFormat } from '@/core/i18n/i18nCore';
import type { DeviceRecordV1 } from '@/core/navigation/params/v1/records';
import { showToast } from '@/core/toast/Toast';
import { deleteDeviceV1, getDeviceListByStationId, queryMonitorDeviceList } from '../api/device';
import { askToDelete } from '../kit/askToDelete';
import { parallelRole } from './deviceCodes';
import { deviceLabelV1 } from './deviceLabelV1';

type Named = Pick<DeviceRecordV1, 'id' | 'deviceSn' | 'deviceName'>;

/** A master goes with its slaves. */
async function slavesOf({ id, masterOrSlave, stationId = '' }: DeviceRecordV1): Promise<Named[]> {
  if (masterOrSlave !== parallelRole.master) return [];
  const [others, listed] = await Promise.all([
    queryMonitorDeviceList({ stationId }),
    getDeviceListByStationId({ stationId }),
  ]);
  return others
    .filter(({ parentId }) => String(parentId) === String(id))
    .map((slave) => listed.find((each) => String(each.id) === String(slave.id)) ?? { ...slave, deviceSn: '' });
}

async function isListed({ id, deviceSn, stationId }: DeviceRecordV1): Promise<boolean> {
  if (!stationId) return true;
  const listed = await getDeviceListByStationId({ stationId });
  return listed.some((each) => (deviceSn ? each.deviceSn === deviceSn : String(each.id) === String(id)));
}

/** Deletes a device if the user means it; whether that was done. Nothing is asked while it isn't known what goes with it. */
export async function deleteDevice(device: DeviceRecordV1): Promise<boolean> {
  const slaves = await slavesOf(device).catch(() => undefined);
  if (!slaves) return false;
  const all = [device, ...slaves];
  const hasOthers = [3, 4, 5].includes(device.deviceType ?? 0);
  const isDone = await askToDelete({
    title: i18nFormat('deleteDeviceRemind'),
    text: i18nFormat(hasOthers ? 'delSmartDeviceRemind' : 'delDeviceDetailMsg'),
    label: i18nFormat('deviceName'),
    name: all.map(deviceLabelV1).join('\n'),
    work: () =>
      removeOnce(
        device.id,
        () => deleteDeviceV1(all.map(({ id }) => id)),
        () => isListed(device),
      ),
  });
  if (isDone) showToast({ title: i18nFormat('deleteSuccess'), type: 'success' });
  return isDone;
}
