import { legacyHeaderStyle, legacyHeaderTitleStyle } from '../legacyHeaderStyles';
import type { RouteNode } from '../routeNode';
import { ScreenV1Options, screenV1, tabPageV1 } from '../routeNode';

const header = { headerTitleStyle: legacyHeaderTitleStyle, headerStyle: legacyHeaderStyle };
const withHeader = (node: RouteNode): RouteNode => ({ ...node, options: { ...node.options, ...header } });

const stations: RouteNode = {
  name: '/pages/station',
  options: {
    ...ScreenV1Options('station', { selected: 'icon-dianzhan_xuanzhong', unselected: 'icon-dianzhan_moren' }),
    ...header,
  },
  tabBarPosition: 'top',
  children: [screenV1('/pages/station/stationMonitor', 'station'), screenV1('/pages/station/deviceMonitor', 'device')],
};
const userCenter = tabPageV1('/pages/userCenter', 'myself', 'icon-wode');
userCenter.options = { ...userCenter.options, headerShown: false };

/** The two homes of the legacy interface. */
export const v1TabbarRoutes: RouteNode[] = [
  {
    name: '/pages/tabbar',
    type: 'tab',
    options: { headerShown: false },
    children: [
      withHeader(tabPageV1('/pages/statistics/overview', 'overviewMonitor', 'icon-zhuye')),
      stations,
      withHeader(tabPageV1('/pages/warn', 'warn', 'icon-gaojing')),
      userCenter,
    ],
  },
  { name: '/pages/tabbar-owner', type: 'tab', options: { headerShown: false }, children: [stations, userCenter] },
];
