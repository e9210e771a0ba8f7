import { build } from '@/core/config/build';
import { settings } from '@/core/config/settings';
import appTheme from '@/theme/appTheme';
import { editions, legacyGuests } from '@/theme/editions';

const { LEGACY_HOST, LEGACY_SITE_CN, LEGACY_SITE_HK, LEGACY_SITE_EU } = settings;

/** The API's address at a region's host, which may be given with or without it; none where there is no host. */
const apiAt = (host: string): string => (host ? host.replace(/(\/api)?\/*$/, '/api') : '');

const isGuest = build.APP_ID in legacyGuests;
const hasWebsite = editions[build.HEADER_KEY].legacy?.officialWebsite ?? true;

/** What the legacy interface knows of its edition. */
export const appConfig = {
  /** The host of the edition's API and web pages. */
  domain: LEGACY_HOST.replace(/^https?:\/\//, ''),
  /** Pages of the edition's web host. */
  websiteUrl: {
    termsOfUse: `${LEGACY_HOST}${appTheme.websiteUrl.termsOfUse}locale=`,
    privacyPolicy: `${LEGACY_HOST}${appTheme.websiteUrl.privacyPolicy}locale=`,
    officialWebsite: hasWebsite ? appTheme.websiteUrl.officialWebsite : '',
    /** Where phones get this edition's client. */
    downloadUrl: `${LEGACY_HOST}/download/`,
  },
  /** The API's address at each regional site, where the edition has any. */
  site: (appTheme.haveSite || isGuest
    ? { CN: apiAt(LEGACY_SITE_CN), HK: apiAt(LEGACY_SITE_HK), EU: apiAt(LEGACY_SITE_EU) }
    : {}) as Partial<Record<string, string>>,
};

/** Whether users choose the region whose server they use; others keep to the site that the server names. */
export const hasSites = appTheme.haveSite && !isGuest;
