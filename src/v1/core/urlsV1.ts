import { settings } from '@/core/config/settings';

/** The legacy API's address where no site is chosen. */
export const requestUrlV1 = `${settings.LEGACY_HOST}/api`;
