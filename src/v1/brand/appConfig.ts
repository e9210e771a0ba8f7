import { build } from '@/core/config/build';
import { settings } from '@/core/config/settings';
import appTheme from '@/theme/appTheme';

const withoutSites = [
  '__UNI__H2J6L1N',
  '__UNI__R7T3V8X',
  '__UNI__E6Q3U2M',
  '__UNI__N5V9H3C',
  '__UNI__T8K1R4D',
  '__UNI__G2X7P6L',
];

const { LEGACY_HOST, LEGACY_SITE_CN, LEGACY_SITE_HK, LEGACY_SITE_EU } = settings;

/** The API's address at a region's host, which may be given with or without it; none where there is no host. */
const apiAt = (host: string): string => (host ? host.replace(/(\/api)?\/*$/, '/api') : '');

/** Editions whose users choose their region; others keep to the site that the server names. */
const withRegions = ['__UNI__K4M2Q9W', '__UNI__P9D4G7S'];
/** The edition that has a website in the current interface alone. */
const withoutWebsite = '__UNI__T8K1R4D';

/** What the legacy interface knows of its edition. */
export const appConfig = {
  /** The host of the edition's API and web pages. */
  domain: LEGACY_HOST.replace(/^https?:\/\//, ''),
  /** Pages of the edition's web host. */
  websiteUrl: {
    termsOfUse: `${LEGACY_HOST}${appTheme.websiteUrl.termsOfUse}locale=`,
    privacyPolicy: `${LEGACY_HOST}${appTheme.websiteUrl.privacyPolicy}locale=`,
    officialWebsite: build.APP_ID === withoutWebsite ? '' : appTheme.websiteUrl.officialWebsite,
    /** Where phones get this edition's client. */
    downloadUrl: `${LEGACY_HOST}/download/`,
  },
  /** The API's address at each regional site, where the edition has any. */
  site: (withoutSites.includes(build.APP_ID)
    ? {}
    : { CN: apiAt(LEGACY_SITE_CN), HK: apiAt(LEGACY_SITE_HK), EU: apiAt(LEGACY_SITE_EU) }) as Partial<
    Record<string, string>
  >,
};

/** Whether users choose the region whose server they use. */
export const hasSites = withRegions.includes(build.APP_ID);
