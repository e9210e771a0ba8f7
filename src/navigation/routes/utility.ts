import type { RouteNode } from './routeNode';
import { screen } from './routeNode';

export const utilityRoutes: RouteNode[] = [
  screen('/common/language', 'base.language'),
  screen('/common/wifiList', 'WiFi'),
  screen('/common/station-address', 'overView.siteAddress'),
  screen('/common/region', 'overView.country'),
  screen('/common/AIModeRegionOrTimeZone', 'overView.country'),
  screen('/common/organize', 'overView.org'),
  screen('/common/time-zone', 'overView.timeZone'),
  screen('/common/currency', 'overView.currency'),
  screen('/common/profitSet', 'overView.profitSetting'),
  screen('/common/profitSet/edit', 'overView.profitSetting'),
];
