import { type DeviceAddReply, DistributorAddDevice, OwnerAddDevice } from '@/api/deviceApi';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { AddDeviceParams, PendingDeviceEntry } from '@/core/navigation/params/station';
import { navigate } from '@/core/navigation/rootNavigation';
import { useStore } from '@/core/store/store';
import { showAlert } from '@/platform/alert';
import { showDevices } from './showDevices';

const firstOutdated = (reply: DeviceAddReply | null): string | undefined =>
  reply?.needBurnEntities?.[0]?.needBurnSNInfoList?.[0]?.sn;

/**
 * For adding devices to a station: whether that is under way, and a way to do it. The station's devices are shown next,
 * or the update of one whose firmware is too old. `onAdded` runs once the cloud has taken them, also when the page has
 * been left meanwhile.
 */
export function useAddDevices(
  station: Pick<AddDeviceParams, 'stationId' | 'from'>,
  onAdded?: () => void,
): [isBusy: boolean, add: (devices: PendingDeviceEntry[]) => Promise<void>] {
  const { t } = useI18nFormat();
  const { userType } = useStore(({ app }) => app.appUserInfo);
  const [isBusy, run] = useSubmit();

  const add = async (devices: PendingDeviceEntry[]) => {
    let outdated: string | undefined;
    const isDone = await run(async () => {
      if (userType === 'OWNER') await OwnerAddDevice(devices);
      else outdated = firstOutdated(await DistributorAddDevice(devices));
      onAdded?.();
    });
    if (!isDone) return;
    if (outdated) {
      await showAlert({
        title: t('base.tip'),
        text: t('AddChargerNeedUpdate'),
        buttons: [{ text: t('base.affirm'), answer: true }],
      });
    }
    // Also before an update, so that no way back leads to what was just added.
    showDevices(station);
    if (!outdated) return;
    navigate('/screens/paramsController/firmwareUpdate', {
      sn: outdated,
      hideNoUpgrade: true,
      routeName: '/distributor/station/devices',
    });
  };

  return [isBusy, add];
}
