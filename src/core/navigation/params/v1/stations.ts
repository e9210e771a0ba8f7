import type { DeviceRecordV1, IdV1, StationRecordV1 } from './records';

/** The station whose tabs these are. */
export type StationInfoV1 = Partial<StationRecordV1> & { stationId: IdV1; stationName?: string };

interface StationTabsParams {
  stationInfo: StationInfoV1;
  previousRoute?: string;
  isRefresh?: boolean;
}

export interface V1StationsParams {
  '/pages/station/stationDetails': StationTabsParams;
  '/pages/station/stationDetails/overview': StationTabsParams;
  '/pages/station/stationDetails/deviceList': StationTabsParams;
  '/pages/station/stationDetails/stationInfo': StationTabsParams;
  'pages/station/stationDetails/shareForm': { stationId: IdV1 };
  '/pages/station/edit/editDevice': { deviceInfo: DeviceRecordV1 };
}
