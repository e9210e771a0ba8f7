import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import {
  type DeviceAddReply,
  DistributorAddDevice,
  DistributorEditDevice,
  OwnerAddDevice,
  OwnerEditDevice,
} from '@/api/deviceApi';
import { getFirmwareVersion } from '@/api/deviceOpsApi';
import { deviceLabel } from '@/components/devices/deviceLabel';
import { stationDevices } from '@/components/devices/stationDevices';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { AddDeviceParams, PendingDeviceEntry } from '@/core/navigation/params/station';
import { navigate } from '@/core/navigation/rootNavigation';
import { useLeaveGuard } from '@/core/navigation/useLeaveGuard';
import { useStore } from '@/core/store/store';
import { isCHARGING_STATION } from '@/device/identity/deviceSnRules';
import { showAlert } from '@/platform/alert';
import { showDevices } from './showDevices';

const firstOutdated = (reply: DeviceAddReply | null): string | undefined =>
  reply?.needBurnEntities?.[0]?.needBurnSNInfoList?.[0]?.sn;

/** Until the user names it, a device is called by its serial number or its place in the station. */
const isNamedByUser = ({ sn, deviceName }: PendingDeviceEntry) => deviceName !== sn && !/^#\d+$/.test(deviceName);

/** The first charger whose firmware is too old, where the reply that tells it was lost. */
async function outdatedAmong(devices: readonly PendingDeviceEntry[]): Promise<string | undefined> {
  for (const { sn } of devices.filter((device) => isCHARGING_STATION(device.sn))) {
    const firmware = await getFirmwareVersion({ sn }).catch(() => undefined);
    if (firmware && firmware.deviceFirmwareType !== 'UP_TO_DATE') return sn;
  }
  return undefined;
}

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
  const [added, setAdded] = useState<{ outdated?: string; deviceName?: string }>();
  const edit = userType === 'OWNER' ? OwnerEditDevice : DistributorEditDevice;
  useLeaveGuard(isSending, async () => false);

  const add = (devices: PendingDeviceEntry[]) =>
    void run(async () => {
      // The cloud refuses all when the station has one of them: the inverter behind a new datalogger, or what an earlier
      // try has added without a reply. Those only take what was chosen for them here: a name, and what a meter is for.
      const records = await stationDevices(station.stationId);
      const recordOf = (sn: string) => records.find((record) => record.sn === sn);
      for (const device of devices) {
        const record = recordOf(device.sn);
        if (!record) continue;
        const { meterType } = device;
        const { deviceName } = isNamedByUser(device) ? device : record;
        if (deviceName === record.deviceName && (!meterType || meterType === record.meterType)) continue;
        await edit({ deviceId: record.deviceId, deviceName, ...(meterType && { meterType }) });
      }
      const missing = devices.filter(({ sn }) => !recordOf(sn));
      let outdated: string | undefined;
      if (userType === 'OWNER') {
        if (missing.length) await OwnerAddDevice(missing);
      } else {
        outdated = missing.length ? firstOutdated(await DistributorAddDevice(missing)) : undefined;
        outdated ??= await outdatedAmong(devices.filter(({ sn }) => recordOf(sn)));
      }
      setAdded({ outdated, deviceName: devices.find(({ sn }) => sn === outdated)?.deviceName });
      onAdded?.();
    });

  const goOn = useEffectEvent(async ({ outdated, deviceName }: NonNullable<typeof added>) => {
    if (outdated) {
      await showAlert({
        title: t('base.tip'),
        text: `${deviceLabel({ sn: outdated, name: deviceName })}\n${t('AddChargerNeedUpdate')}`,
        buttons: [{ text: t('base.affirm'), answer: true }],
      });
    }
    // Also before an update, so that no way back leads to what was just added.
    showDevices(station);
    if (!outdated) return;
    navigate('/screens/paramsController/firmwareUpdate', {
      sn: outdated,
      deviceName,
      hideNoUpgrade: true,
      routeName: '/distributor/station/devices',
    });
  });
  // A page that came to lie over this one is not closed: the way goes on when the user is back.
  const mayGoOn = isFocused && !isSending;
  useEffect(() => {
    if (added && mayGoOn) void goOn(added);
  }, [added, mayGoOn]);

  return [isSending || !!added, add];
}
