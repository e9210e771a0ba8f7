import { getAppVersionsById } from '@/api/accountApi';
import { isUpdateDue, latestVersion } from '@/components/update/updateNotice';
import { build } from '@/core/config/build';
import { StorageUtils } from '@/core/session/sessionGlobals';
import { simpleActions } from '@/core/store/slices/appSlice';
import { store } from '@/core/store/store';
import { createLog } from '@/platform/log';

const log = createLog('checkVersion');

/** Asks for the latest version; true when the user is to be told of it. */
export async function checkVersion(): Promise<boolean> {
  try {
    const versions = await getAppVersionsById({ appId: build.APP_ID });
    const latest = latestVersion(versions);
    store.dispatch(simpleActions.setLastVersion(latest));
    store.dispatch(simpleActions.setDownloadUrl(versions));
    Promise.all([StorageUtils.add('lastVersion', latest), StorageUtils.add('downloadUrl', versions)]).catch(() =>
      log.warn('The latest version could not be stored.'),
    );
    return await isUpdateDue(versions);
  } catch {
    return false;
  }
}
