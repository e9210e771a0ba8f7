import type { TabsParams } from '../TabsParams';
import type { ChoiceLimitV1, DeviceRecordV1, FilterChoiceV1, FilterGroupV1 } from './records';
import type { StationInfoV1 } from './stations';

interface DeviceTabsParams {
  deviceInfo: DeviceRecordV1;
  stationInfo?: StationInfoV1;
  previousRoute?: string;
  isRefresh?: boolean;
}

interface StationLists {
  '/pages/station/stationMonitor': { stationStatus?: string; isRefresh?: boolean } | undefined;
  '/pages/station/deviceMonitor': { isRefresh?: boolean } | undefined;
}

export interface V1MonitorParams extends StationLists {
  '/pages/statistics/overview': undefined;
  '/pages/station': TabsParams<StationLists> | undefined;
  '/pages/station/instanceSearch': undefined;
  '/pages/station/instanceFilter': { type?: 'station' | 'device'; previousRoute?: string } | undefined;
  '/pages/station/deviceDetails': DeviceTabsParams;
  '/pages/station/deviceDetails/realtime': DeviceTabsParams;
  '/pages/station/deviceDetails/history': DeviceTabsParams;
  '/pages/station/deviceDetails/warn': DeviceTabsParams;
  '/pages/station/smartDeviceDetails': DeviceTabsParams;
  '/pages/station/deviceDetails/subDeviceList': DeviceTabsParams;
  '/pages/station/deviceDetails/realTime': DeviceTabsParams;
  '/pages/filter/index': {
    dataSource: readonly FilterGroupV1[];
    defaultSelectIds?: FilterChoiceV1;
    maxNum?: ChoiceLimitV1;
    unitMax?: ChoiceLimitV1;
    typeMax?: ChoiceLimitV1;
    title?: string;
  };
}
