import { setBaseUrl } from '@/api/httpClient';
import { StorageUtils } from '@/core/session/sessionGlobals';
import { simpleActions } from '@/core/store/slices/appSlice';
import { store } from '@/core/store/store';
import type { SiteRecord } from '@/core/store/types';
import { createLog } from '@/platform/log';

const log = createLog('chooseSite');

/** Makes this the server site of all further requests, also after a restart. */
export function chooseSite(site: SiteRecord): void {
  store.dispatch(simpleActions.setDefaultSite(site));
  StorageUtils.add('defaultSite', site).catch(() => log.warn('The server site holds for this session only.'));
  setBaseUrl(site.backend_addr);
}
