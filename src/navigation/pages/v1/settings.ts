import type { PageTable } from '../PageTable';

export const v1SettingsPages = {
  '/pages/userCenter': () => require('@/v1/screens/settings/Personal').default,
  '/pages/settings': () => require('@/v1/screens/settings/SettingsMenu').default,
  '/pages/settings/systemSetting': () => require('@/v1/screens/settings/SystemSetting').default,
  '/pages/settings/addressSelect': () => require('@/v1/screens/settings/AddressSelectV1').default,
  '/pages/settings/countrySelect': () => require('@/v1/screens/settings/CountrySelectV1').default,
  '/pages/settings/incomeSetting': () => require('@/v1/screens/settings/IncomeSetting').default,
  '/pages/settings/siteSelect': () => require('@/v1/screens/settings/SiteSelect').default,
  '/pages/settings/timeZoneSetting': () => require('@/v1/screens/settings/TimeZoneSelectV1').default,
  '/pages/about': () => require('@/v1/screens/settings/About').default,
  '/pages/about/termsOfUse': () => require('@/v1/screens/settings/TermsOfUse').default,
  '/pages/about/officialWebsite': () => require('@/v1/screens/settings/OfficialWebsite').default,
  '/pages/wifi': () => require('@/v1/screens/wifi/WifiView').default,
  '/pages/wifi/helper': () => require('@/v1/screens/wifi/WifiHelper').default,
  '/pages/example/ovk': () => require('@/v1/screens/develop/Example').default,
  '/pages/warn/warnTest': () => require('@/v1/screens/develop/WarnTest').default,
  '/pages/warn/Test': () => require('@/v1/screens/develop/JumpList').default,
} satisfies PageTable;
