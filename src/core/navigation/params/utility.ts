import type { PageParams } from './PageParams';

export interface UtilityParams {
  '/common/language': PageParams;
  '/common/wifiList': PageParams;
  '/common/station-address': PageParams;
  '/common/region': PageParams;
  '/common/AIModeRegionOrTimeZone': PageParams;
  '/common/organize': PageParams;
  '/common/time-zone': PageParams;
  '/common/currency': PageParams;
  '/common/profitSet': PageParams;
  '/common/profitSet/edit': PageParams;
}
