import { SiteValue } from '@/api/apiConstants';
import { setBaseUrl } from '@/api/httpClient';
import { settings } from '@/core/config/settings';
import { StorageUtils } from '@/core/session/sessionGlobals';
import { simpleActions } from '@/core/store/slices/appSlice';
import { store } from '@/core/store/store';
import type { SiteRecord } from '@/core/store/types';
import appTheme from '@/theme/appTheme';
import isTestBuild from '@/theme/isTestBuild';

const addresses = [
  { area: 'DEV', backend_addr: settings.API_DEVELOPMENT, enable: false },
  { area: 'TEST', backend_addr: settings.API_TEST, enable: false },
  { area: 'CN', backend_addr: settings.API_PRODUCTION, enable: false },
  { area: 'EU', backend_addr: settings.API_PRODUCTION, enable: true },
] as const;

/** The server sites that this build offers. */
export const siteList = (withTestSites: boolean): SiteRecord[] =>
  addresses
    .filter(({ area }) => withTestSites || area === 'CN' || area === 'EU')
    .map((site) => ({ ...site, ...SiteValue[site.area] }));

/** Points the client at the site that was chosen last, or at the usual one. */
export async function restoreSite(): Promise<void> {
  const sites = siteList(isTestBuild);
  // An unreadable record counts as none.
  const stored = await StorageUtils.get<SiteRecord>('defaultSite').catch(() => null);
  const site = sites.find(({ area }) => area === stored?.area) ?? sites.find(({ enable }) => enable)!;
  store.dispatch(simpleActions.setSiteList(sites));
  store.dispatch(simpleActions.setDefaultSite(site));
  if (appTheme.haveSite) setBaseUrl(site.backend_addr);
  await StorageUtils.add('defaultSite', site);
}
