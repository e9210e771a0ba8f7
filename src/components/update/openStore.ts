import { Platform } from 'react-native';
import { i18nFormat } from '@/core/i18n/i18nCore';
import type { AppVersionInfo } from '@/core/store/types';
import { showToast } from '@/core/toast/Toast';
import { open } from '@/platform/links';
import { getChannelName } from '@/platform/updates';

/** An address comes from a server: only a web page or a store may open. */
async function openSafely(address: string): Promise<void> {
  if (!/^(https|itms-apps|itms-appss|market):/i.test(address)) throw new Error(i18nFormat('hasNotAndroidApk'));
  await open(address);
}

/** Opens the place where this phone gets the new version, or tells why it cannot. */
export async function openStore({ appStoreUrl, googlePlayUrl, androidUrl }: AppVersionInfo): Promise<void> {
  if (Platform.OS !== 'android') {
    // Whether the store can be opened is not asked for: iOS says no to what the app does not list.
    if (!appStoreUrl) showToast(i18nFormat('hasNotIosIpa'));
    else await openSafely(appStoreUrl).catch(() => showToast(i18nFormat('notOpenAppStore')));
    return;
  }
  const address = getChannelName().includes('aab') ? googlePlayUrl : androidUrl;
  if (!address) showToast(i18nFormat('hasNotAndroidApk'));
  else await openSafely(address).catch((error: Error) => showToast(error.message));
}
