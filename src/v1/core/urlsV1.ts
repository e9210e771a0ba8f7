import { settings } from '@/core/config/settings';
import { appConfig } from '../brand/appConfig';

/** The legacy API's address where no site is chosen. */
export const requestUrlV1 = `${settings.LEGACY_HOST}/api`;

/** The host of the web pages, which lies beside the API of the user's site. */
export const webHostV1 = (site: string): string => (appConfig.site[site] || requestUrlV1).replace(/api$/, '');
