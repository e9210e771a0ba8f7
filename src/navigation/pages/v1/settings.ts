import type { PageTable } from '../PageTable';

export const v1SettingsPages = {
  '/pages/settings/addressSelect': () => require('@/v1/screens/settings/AddressSelectV1').default,
  '/pages/settings/countrySelect': () => require('@/v1/screens/settings/CountrySelectV1').default,
  '/pages/settings/incomeSetting': () => require('@/v1/screens/settings/IncomeSetting').default,
  '/pages/settings/timeZoneSetting': () => require('@/v1/screens/settings/TimeZoneSelectV1').default,
} satisfies PageTable;
