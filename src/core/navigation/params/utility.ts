import type { OptionItem } from '@/core/store/types';
import type { PageParams } from './PageParams';

export interface UtilityParams {
  '/common/language': PageParams;
  '/common/wifiList': PageParams;
  '/common/station-address': PageParams;
  '/common/region': PageParams;
  '/common/AIModeRegionOrTimeZone': {
    /** A country is chosen, not a bidding zone. */
    isRegion?: boolean;
    /** Countries or zones to choose from; without any, all countries of the price market. */
    dataList?: (OptionItem & { biddingZone?: string[] })[];
  };
  '/common/organize': PageParams;
  '/common/time-zone': PageParams;
  '/common/currency': PageParams;
  '/common/profitSet': PageParams;
  '/common/profitSet/edit': PageParams;
}
