import type { OptionItem } from '@/core/store/types';
import type { BluetoothDeviceParams } from './direct';
import type { PageParams } from './PageParams';

/** What is chosen so far. */
type Choice = Partial<OptionItem>;

export interface UtilityParams {
  '/common/language': undefined;
  '/common/wifiList': { device: BluetoothDeviceParams; isFromDirect?: boolean };
  '/common/station-address': PageParams;
  '/common/region': { region?: Choice } | undefined;
  '/common/AIModeRegionOrTimeZone': {
    /** A country is chosen, not a bidding zone. */
    isRegion?: boolean;
    /** Countries or zones to choose from; without any, all countries of the price market. */
    dataList?: (OptionItem & { biddingZone?: string[] })[];
  };
  '/common/organize': { orgId?: Choice } | undefined;
  '/common/time-zone': { timeZone?: Choice } | undefined;
  '/common/currency': { currency?: Choice } | undefined;
  '/common/profitSet': PageParams;
  '/common/profitSet/edit': PageParams;
}
