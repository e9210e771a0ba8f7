import type { PageParams } from '../PageParams';

export interface V1MonitorParams {
  '/pages/warn/warnDetail': PageParams;
  '/pages/warn/warnSetting': PageParams;
  '/pages/filter/index': PageParams;
  '/pages/station/instanceSearch': PageParams;
  '/pages/station/instanceFilter': PageParams;
  '/pages/station/deviceDetails': PageParams;
  '/pages/station/deviceDetails/realtime': PageParams;
  '/pages/station/deviceDetails/history': PageParams;
  '/pages/station/deviceDetails/warn': PageParams;
  '/pages/station/smartDeviceDetails': PageParams;
  '/pages/station/deviceDetails/subDeviceList': PageParams;
  '/pages/station/deviceDetails/realTime': PageParams;
}
