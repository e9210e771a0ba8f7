import { settings } from '@/core/config/settings';
import type { SiteRecord } from '@/core/store/types';
import appTheme from '@/theme/appTheme';
import isTestBuild from '@/theme/isTestBuild';

/** The cloud's address until a site is chosen. */
export const requestUrl = isTestBuild ? settings.API_TEST : settings.API_PRODUCTION;

/** Pages of the web portal. Callers append their own query, so each path ends in "?" or "&". */
export const h5Url = {
  privacyPolicy: appTheme.websiteUrl.privacyPolicy,
  termsOfUse: appTheme.websiteUrl.termsOfUse,
  Statement: '/app.html?type=statement&',
  StationFlow: '/app.html?type=leaderline&',
};

/** The address of a portal page; `area` is that of the chosen site. */
export function getH5Url(path: string, area: SiteRecord['area']): string {
  const { domain } = appTheme;
  const host = typeof domain === 'string' ? domain : domain[area];
  return (host || requestUrl) + path;
}

type SiteLook = Pick<SiteRecord, 'code' | 'title' | 'desc' | 'isMoreLang'>;

/** How each server site is shown; with `isMoreLang` its title and description are translation keys. */
export const SiteValue: Record<SiteRecord['area'], SiteLook> = {
  DEV: {
    code: 'DEV_STATION',
    title: 'Development Site',
    desc: 'New features and updates are actively being created and tested by developers.',
    isMoreLang: false,
  },
  TEST: {
    code: 'TEST_STATION',
    title: 'Test Site',
    desc: 'Used for testing new features and updates before they are released to the production site.',
    isMoreLang: false,
  },
  CN: { code: 'CHINE_STATION', title: 'login.site.china', desc: 'site.china.des', isMoreLang: true },
  EU: {
    code: 'INTERNATIONAL_STATION',
    title: 'login.site.international',
    desc: 'site.eu.des',
    isMoreLang: true,
  },
};

export const UserRole = {
  owner: 'OWNER',
  superAdmin: 'SUPER_ADMIN',
  admin: 'ADMIN',
  ordinary: 'ORDINARY',
  visitor: 'VISITOR',
  demo: 'DEMO',
} as const;

export const UserType = { owner: 'OWNER', distributor: 'DISTRIBUTOR', plant: 'PLANT' } as const;

export const CreatType = { byOwner: 'BY_OWNER', byDistributor: 'BY_DISTRIBUTOR' } as const;

/** The month pattern that goes with a user's date pattern. */
export const MonthType: Record<string, string | undefined> = {
  'YYYY.MM.DD': 'YYYY.MM',
  'MM.DD.YYYY': 'MM.YYYY',
  'DD.MM.YYYY': 'MM.YYYY',
};

export const DeviceCategory = {
  gridInverter: 'GRID_INVERTER',
  storageInverter: 'STORAGE_INVERTER',
  smartCollector: 'SMART_DEVICE_COLLECTOR',
  smartMeter: 'SMART_DEVICE_METER',
  SMART_DEVICE_RMM: 'SMART_DEVICE_RMM',
  SMART_DEVICE: 'SMART_DEVICE',
  chargingStation: 'CHARGING_STATION',
  dieselGenerator: 'DIESEL_GENERATOR',
  captureRods: 'CAPTURE_RODS',
} as const;
