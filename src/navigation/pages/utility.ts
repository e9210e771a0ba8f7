import type { PageTable } from './PageTable';

export const utilityPages = {
  '/common/language': () => require('@/screens/account/Language').default,
  '/common/station-address': () => require('@/screens/stations/edit/AddressSelect').default,
  '/common/region': () => require('@/screens/pickers/CountrySelect').default,
  '/common/AIModeRegionOrTimeZone': () => require('@/screens/pickers/AIModeRegionSelect').default,
  '/common/organize': () => require('@/screens/organisations/OrganizeSelect').default,
  '/common/time-zone': () => require('@/screens/pickers/TimeZoneSelect').default,
  '/common/currency': () => require('@/screens/pickers/CurrencySelect').default,
  '/common/wifiList': () => require('@/screens/devices/provisioning/WiFiList').default,
  '/common/profitSet': () => require('@/screens/stations/edit/ProfitSet').default,
  '/common/profitSet/edit': () => require('@/screens/stations/edit/ProfitSetEdit').default,
} satisfies PageTable;
