import type { RouteNode } from './routeNode';
import { screen } from './routeNode';

export const utilityRoutes: RouteNode[] = [
  screen('/common/language', 'base.language', () => require('@/screens/account/login/Language').default),
  screen('/common/wifiList', 'WiFi'),
  screen('/common/station-address', 'overView.siteAddress'),
  screen('/common/region', 'overView.country', () => require('@/screens/pickers/CountrySelect').default),
  screen(
    '/common/AIModeRegionOrTimeZone',
    'overView.country',
    () => require('@/screens/pickers/AIModeRegionSelect').default,
  ),
  screen('/common/organize', 'overView.org'),
  screen('/common/time-zone', 'overView.timeZone', () => require('@/screens/pickers/TimeZoneSelect').default),
  screen('/common/currency', 'overView.currency', () => require('@/screens/pickers/CurrencySelect').default),
  screen('/common/profitSet', 'overView.profitSetting'),
  screen('/common/profitSet/edit', 'overView.profitSetting'),
];
