import { Platform } from 'react-native';
import { i18nFormat } from '@/core/i18n/i18nCore';
import type { AppVersionInfo } from '@/core/store/types';
import { showToast } from '@/core/toast/Toast';
import { canOpen, open } from '@/platform/links';
import { getChannelName } from '@/platform/updates';

/** Opens the place where this phone gets the new version, or tells why it cannot. */
export async function openStore({ appStoreUrl, googlePlayUrl, androidUrl }: AppVersionInfo): Promise<void> {
  if (Platform.OS !== 'android') {
    if (!appStoreUrl) showToast(i18nFormat('hasNotIosIpa'));
    else if (await canOpen(appStoreUrl)) await open(appStoreUrl);
    else showToast(i18nFormat('notOpenAppStore'));
    return;
  }
  const address = getChannelName().includes('aab') ? googlePlayUrl : androidUrl;
  if (!address) showToast(i18nFormat('hasNotAndroidApk'));
  else await open(address).catch((error: Error) => showToast(error.message));
}
