import type { PricePeriod } from '@/core/session/sessionGlobals';
import type { OptionItem } from '@/core/store/types';
import type { BluetoothDeviceParams } from './direct';

/** What is chosen so far. */
type Choice = Partial<OptionItem>;

/** Where a station lies. Without a map it may have an address alone. */
export interface StationAddress {
  /** The address; forms show the one and check the other. */
  text: string;
  value: string;
  longitude?: number;
  latitude?: number;
  /** Of the country, where the map service has told it. */
  countryShortCode?: string;
}

export interface UtilityParams {
  '/common/language': undefined;
  '/common/wifiList': { device: BluetoothDeviceParams; isFromDirect?: boolean };
  '/common/station-address': { stationAddress?: StationAddress } | undefined;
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
  /** `newList` is shown in place of the list before. */
  '/common/profitSet': { newList?: PricePeriod[] } | undefined;
  /** The latest period is edited, or another one begins after it. */
  '/common/profitSet/edit': { type: 'edit' | 'add' };
}
