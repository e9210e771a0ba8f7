import { Platform } from 'react-native';
import { build } from '@/core/config/build';
import { needUpdateVersion } from '@/core/format/formatHelpers';
import { StorageUtils } from '@/core/session/StorageUtils';
import type { AppVersionInfo } from '@/core/store/types';
import { getChannelName } from '@/platform/updates';

/** Of the published versions the one for this phone. */
export function latestVersion({ apkVersion, aabVersion, ipaVersion }: AppVersionInfo): string {
  if (Platform.OS !== 'android') return ipaVersion ?? '';
  return (getChannelName().includes('aab') ? aabVersion : apkVersion) ?? '';
}

/** The user wants no reminders. The legacy interface of earlier versions kept a record under this key. */
export async function isUpdateSilenced(): Promise<boolean> {
  const stored = await StorageUtils.get('isNoMoreRemindUpdate').catch(() => null);
  return (stored?.rawData ?? stored) === true;
}

/** Whether to tell the user of a newer version. Of a forced one he is told even if he wants no reminders. */
export async function isUpdateDue(versions: AppVersionInfo): Promise<boolean> {
  const latest = latestVersion(versions);
  const isSilenced = await isUpdateSilenced();
  return (!isSilenced || !!versions.isForceUpadate) && !!latest && needUpdateVersion(latest, build.VERSION_NAME);
}
