import { Platform } from 'react-native';
import { getAppVersionsById } from '@/api/accountApi';
import { build } from '@/core/config/build';
import { needUpdateVersion } from '@/core/format/formatHelpers';
import { StorageUtils } from '@/core/session/sessionGlobals';
import { simpleActions } from '@/core/store/slices/appSlice';
import { store } from '@/core/store/store';
import type { AppVersionInfo } from '@/core/store/types';
import { getChannelName } from '@/platform/updates';

export function latestVersion(versions: AppVersionInfo): string {
  const { apkVersion, aabVersion, ipaVersion } = versions;
  if (Platform.OS !== 'android') return ipaVersion ?? '';
  return (getChannelName().includes('aab') ? aabVersion : apkVersion) ?? '';
}

/** Asks for the latest version; true when the user is to be told of it. */
export async function checkVersion(): Promise<boolean> {
  try {
    const versions = await getAppVersionsById({ appId: build.APP_ID });
    const latest = latestVersion(versions);
    store.dispatch(simpleActions.setLastVersion(latest));
    store.dispatch(simpleActions.setDownloadUrl(versions));
    await Promise.all([StorageUtils.add('lastVersion', latest), StorageUtils.add('downloadUrl', versions)]);
    // The legacy interface keeps a record of its own under this key.
    const isSilenced = (await StorageUtils.get('isNoMoreRemindUpdate')) === true;
    return (
      (!isSilenced || Boolean(versions.isForceUpadate)) &&
      Boolean(latest) &&
      needUpdateVersion(latest, build.VERSION_NAME)
    );
  } catch {
    return false;
  }
}
