import { useRef } from 'react';
import { Platform } from 'react-native';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { permissionHelper } from '@/core/session/permissionHelper';
import { showToast } from '@/core/toast/Toast';
import { isLocationOn } from '@/platform/location';
import { getCurrentNetwork, getNetworks, isEnabled } from '@/platform/wifi';

/** Whether a network is that of a datalogger. */
export const isDatalogger = (name: string): boolean => name.includes('WiFi-AP');

/** Asks for the permission; where only the phone's settings can give it, offers the way there. */
const ask = () =>
  new Promise<void>((resolve) => {
    const options = { openAppSettings: true, onSuccess: resolve, onReject: resolve };
    void permissionHelper.applyForPermission('location', options);
  });

/** Why the phone tells no networks. The approximate location is not enough for them. */
async function findLack(): Promise<'permission' | 'location' | undefined> {
  if ((await permissionHelper.checkFn('location')) !== 'granted') return 'permission';
  return (await isLocationOn()) ? undefined : 'location';
}

/** The networks that the phone hears, and whether it is in that of a datalogger. Asks anew when the user comes back from the phone's settings. */
export function useNearbyNetworks() {
  const { t } = useI18nFormat();
  // Other phones don't tell what they hear.
  const canScan = Platform.OS === 'android';
  const names = useRef<string[]>([]);
  const mayAsk = useRef(true);

  const scan = async () => {
    const isFirst = mayAsk.current;
    // Before the answer: the user comes back from the question, too, and must not be asked again then.
    mayAsk.current = false;
    if (isFirst) await ask();
    const lack = await findLack();
    const isOn = !lack && (await isEnabled());
    if (!lack && !isOn) showToast(t('openWifi'));
    if (!isOn) return { names: names.current, isJoined: false, lack };
    const [networks, current] = await Promise.all([getNetworks().catch(() => []), getCurrentNetwork()]);
    // A network with several stations is heard several times.
    const heard = [...new Set(networks.map(({ ssid }) => ssid).filter(Boolean))];
    if (heard.length > 0) names.current = heard;
    return { names: names.current, isJoined: isDatalogger(current ?? ''), lack };
  };
  const networks = useFetched(canScan ? 'networks' : null, scan);
  const refresh = () => {
    mayAsk.current = true;
    return networks.reload();
  };
  return { ...(networks.value ?? { names: [], isJoined: false, lack: undefined }), canScan, refresh };
}
