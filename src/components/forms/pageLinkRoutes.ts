import type { PageLinkType } from './formFieldOption';

/** The page on which each type is chosen, under "/common/". */
export const pageLinkRoutes: Record<PageLinkType, string> = {
  region: 'region',
  'time-zone': 'time-zone',
  organize: 'organize',
  address: 'station-address',
  jurisdiction: 'settings/jurisdiction',
  profitSet: 'profitSet',
  wifiList: 'wifiList',
  AIModeRegionOrTimeZone: 'AIModeRegionOrTimeZone',
  safety: 'safety-setting',
  battery: 'battery-select',
  currency: 'currency',
  'work-model': 'currency',
  page: 'currency',
};
