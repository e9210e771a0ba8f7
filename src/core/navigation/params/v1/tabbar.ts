import type { PageParams } from '../PageParams';

export interface V1TabbarParams {
  '/pages/tabbar': PageParams;
  '/pages/tabbar-owner': PageParams;
  '/pages/statistics/overview': PageParams;
  '/pages/station': PageParams;
  '/pages/station/stationMonitor': PageParams;
  '/pages/station/deviceMonitor': PageParams;
  '/pages/warn': PageParams;
  '/pages/userCenter': PageParams;
}
