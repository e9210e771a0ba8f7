import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type DeviceAddReply,
  DistributorAddDevice,
  DistributorEditDevice,
  OwnerAddDevice,
  OwnerEditDevice,
} from '@/api/deviceApi';
import type { DeviceRecord } from '@/api/types';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { AddDeviceParams, PendingDeviceEntry } from '@/core/navigation/params/station';
import { navigate } from '@/core/navigation/rootNavigation';
import { useLeaveGuard } from '@/core/navigation/useLeaveGuard';
import { useStore } from '@/core/store/store';
import { showAlert } from '@/platform/alert';
import { showDevices } from './showDevices';
import { stationDevices } from './stationDevices';

const firstOutdated = (reply: DeviceAddReply | null): string | undefined =>
  reply?.needBurnEntities?.[0]?.needBurnSNInfoList?.[0]?.sn;

type Naming = Pick<DeviceRecord, 'deviceName' | 'meterType'>;

const isNamedAs = (one: Naming, other: Naming) =>
  one.deviceName === other.deviceName && (one.meterType || '') === (other.meterType || '');

/**
 * For adding devices to a station: whether that is under way, and a way to do it. Until the cloud has answered, the page
 * can't be left. The station's devices are shown next, or the update of one whose firmware is too old. `onAdded` runs
 * once the cloud has taken them.
 */
export function useAddDevices(
  station: Pick<AddDeviceParams, 'stationId' | 'from'>,
  onAdded?: () => void,
): [isBusy: boolean, add: (devices: PendingDeviceEntry[]) => void] {
  const { t } = useI18nFormat();
  const { userType } = useStore(({ app }) => app.appUserInfo);
  const isFocused = useIsFocused();
  const [isSending, run] = useSubmit();
  const [added, setAdded] = useState<{ outdated?: string }>();
  const tried = useRef<PendingDeviceEntry[]>([]);
  const edit = userType === 'OWNER' ? OwnerEditDevice : DistributorEditDevice;
  useLeaveGuard(isSending, async () => false);

  const add = (devices: PendingDeviceEntry[]) =>
    void run(async () => {
      // An earlier try may have arrived although its reply was lost. It takes what has been changed since.
      const present = tried.current.length ? await stationDevices(station.stationId) : [];
      for (const device of devices) {
        const { sn, deviceName, meterType } = device;
        const arrived = present.find((each) => each.sn === sn);
        const sent = tried.current.find((each) => each.sn === sn);
        if (arrived && sent && isNamedAs(arrived, sent) && !isNamedAs(device, sent)) {
          await edit({ deviceId: arrived.deviceId, deviceName, ...(meterType && { meterType }) });
        }
      }
      const missing = devices.filter(({ sn }) => !present.some((each) => each.sn === sn));
      tried.current = devices;
      let outdated: string | undefined;
      if (missing.length && userType === 'OWNER') await OwnerAddDevice(missing);
      else if (missing.length) outdated = firstOutdated(await DistributorAddDevice(missing));
      setAdded({ outdated });
      onAdded?.();
    });

  const goOn = useEffectEvent(async (outdated?: string) => {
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
  });
  // A page that came to lie over this one is not closed: the way goes on when the user is back.
  const mayGoOn = isFocused && !isSending;
  useEffect(() => {
    if (added && mayGoOn) void goOn(added.outdated);
  }, [added, mayGoOn]);

  return [isSending || !!added, add];
}
