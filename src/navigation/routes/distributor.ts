import type { RouteNode } from './routeNode';
import { ScreenOptions, screen, tabPage } from './routeNode';

export const distributorRoutes: RouteNode[] = [
  {
    name: 'distributor',
    type: 'tab',
    options: ScreenOptions('base.overviewMonitor'),
    children: [
      tabPage(
        'distributor/overview',
        'base.overviewMonitor',
        'app-tabbar-overview-selected-28',
        'app-tabbar-overview-28',
      ),
      tabPage('distributor/station', 'station.title', 'app-tabbar-owner-selected_28', 'app-tabbar-owner-28'),
      tabPage(
        'distributor/warn',
        'warn.title',
        'icon_app_distributor-tabbar-warn-selected_28',
        'icon_app_distributor-tabbar-warn_28',
      ),
      tabPage('distributor/settings', 'owner.navSettings', 'app-tabbar-setting-selected-28', 'app-tabbar-setting-28'),
    ],
  },
  {
    name: '/distributor/station-Gl',
    type: 'tab',
    getId: ({ params }) => params?.id ?? params?.params?.id,
    options: ScreenOptions('owner.stationOverview'),
    children: [
      tabPage(
        '/distributor/station/overview',
        'owner.navOverview',
        'icon_app_station-overview-selected_28',
        'icon_app_station-overview_28',
      ),
      tabPage(
        '/distributor/station/devices',
        'device.device',
        'icon_app_station-machine-selected_28',
        'icon_app_station-machine_28',
      ),
      tabPage(
        '/distributor/station/warning',
        'warn.title',
        'icon_app_distributor-tabbar-warn-selected_28',
        'icon_app_distributor-tabbar-warn_28',
      ),
      tabPage(
        '/distributor/station/detail',
        'station.detail',
        'icon_app_station-detail-selected_28',
        'icon_app_station-detail_28',
      ),
    ],
  },
  screen('distributor/warn/detail', 'warn.alarmDetail'),
  screen('/alarm/shield', 'alarm.shield'),
];
