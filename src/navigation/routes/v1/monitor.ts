import type { RouteNode } from '../routeNode';
import { screenV1, tabPageV1 } from '../routeNode';

const getId: RouteNode['getId'] = ({ params }) => params?.deviceInfo?.deviceSn;

export const v1MonitorRoutes: RouteNode[] = [
  screenV1('/pages/warn/warnDetail', 'warnDetail'),
  screenV1('/pages/warn/warnSetting', 'pushMethod'),
  screenV1('/pages/filter/index', ''),
  screenV1('/pages/station/instanceSearch', ''),
  screenV1('/pages/station/instanceFilter', ''),
  {
    name: '/pages/station/deviceDetails',
    type: 'tab',
    getId,
    options: { headerShown: false },
    children: [
      tabPageV1('/pages/station/deviceDetails/realtime', 'realTimeInfo', 'icon-shishixinxi'),
      tabPageV1('/pages/station/deviceDetails/history', 'historyInfo', 'icon-lishixinxi'),
      tabPageV1('/pages/station/deviceDetails/warn', 'warn', 'icon-gaojingerjiye'),
    ],
  },
  {
    name: '/pages/station/smartDeviceDetails',
    type: 'tab',
    getId,
    options: { headerShown: false },
    children: [
      tabPageV1('/pages/station/deviceDetails/subDeviceList', 'subDevice', 'icon-zishebei'),
      tabPageV1('/pages/station/deviceDetails/realTime', 'realTimeInfo', 'icon-shishixinxi'),
      tabPageV1('/pages/station/deviceDetails/history', 'historyInfo', 'icon-lishixinxi'),
    ],
  },
];
