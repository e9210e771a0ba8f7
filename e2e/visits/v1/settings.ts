import type { v1SettingsPages } from '../../../src/navigation/pages/v1/settings';
import type { VisitsOf } from '../VisitsOf';

export const v1SettingsVisits: VisitsOf<typeof v1SettingsPages> = {
  '/pages/settings/addressSelect': { as: 'installer' },
  '/pages/settings/countrySelect': { params: { countryId: 'config.station.country.49' } },
  '/pages/settings/incomeSetting': {
    params: { income: 0.25, currency: 'EUR', currencyId: 'config.station.currency.46' },
  },
  '/pages/settings/timeZoneSetting': { params: { timeZoneId: 'config.station.timezone.2' } },
};
