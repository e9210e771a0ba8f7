/*
 * Lists visits to the v1 settings, about, warn and wifi routes. The wifi ones go as nobody, three
 * others as installer, and the rest name no visitor. Country, currency and time zone are given by
 * dotted config ids; incomeSetting gets the currency twice, as the code EUR and as its id.
 */
import type { v1SettingsPages } from '../../../src/navigation/pages/v1/settings';
import type { VisitsOf } from '../VisitsOf';

export const v1SettingsVisits: VisitsOf<typeof v1SettingsPages> = {
  '/pages/userCenter': { as: 'installer' },
  '/pages/settings': { params: { menuId: '308' } },
  '/pages/settings/systemSetting': { as: 'installer' },
  '/pages/settings/siteSelect': {},
  '/pages/about': {},
  '/pages/about/termsOfUse': {},
  '/pages/about/officialWebsite': {},
  '/pages/example/ovk': {},
  '/pages/warn/warnTest': {},
  '/pages/warn/Test': {},
  '/pages/wifi': { as: 'nobody' },
  '/pages/wifi/helper': { as: 'nobody' },
  '/pages/settings/addressSelect': { as: 'installer' },
  '/pages/settings/countrySelect': { params: { countryId: 'config.station.country.49' } },
  '/pages/settings/incomeSetting': {
    params: { income: 0.25, currency: 'EUR', currencyId: 'config.station.currency.46' },
  },
  '/pages/settings/timeZoneSetting': { params: { timeZoneId: 'config.station.timezone.2' } },
};
