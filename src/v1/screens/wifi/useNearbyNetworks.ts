import { useRef } from 'react';
import { Platform } from 'react-native';
import { useFetched } from '@/core/fetch/useFetched';
import { useReturnRefresh } from '@/core/fetch/useReturnRefresh';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { showToast } from '@/core/toast/Toast';
import { getCurrentNetwork, getNetworks, isEnabled } from '@/platform/wifi';
import { applyForPermission } from '@/v1/core/applyForPermission';

/** Only there a phone tells which networks it hears. */
export const canScan = Platform.OS === 'android';

/** Whether a network is that of a datalogger. */
export const isDatalogger = (name: string): boolean => name.includes('WiFi-AP');

/** The networks that the phone hears, and whether it is in that of a datalogger. Asks anew when the user comes back from the phone's settings. */
export function useNearbyNetworks() {
  const { t } = useI18nFormat();
  const names = useRef<string[]>([]);

  const scan = async () => {
    const isAllowed = (await applyForPermission('location')) === 1;
    const isOn = isAllowed && (await isEnabled());
    if (isAllowed && !isOn) showToast(t('openWifi'));
    if (!isOn) return { names: names.current, isJoined: false };
    const [networks, current] = await Promise.all([getNetworks().catch(() => []), getCurrentNetwork()]);
    // A network with several stations is heard several times.
    const heard = [...new Set(networks.map(({ ssid }) => ssid).filter(Boolean))];
    if (heard.length > 0) names.current = heard;
    return { names: names.current, isJoined: isDatalogger(current ?? '') };
  };
  const networks = useFetched(canScan ? 'networks' : null, scan);
  useReturnRefresh(networks.reload);
  return { ...(networks.value ?? { names: [], isJoined: false }), reload: networks.reload };
}
