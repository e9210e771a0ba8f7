import type { RouteNode } from './routeNode';
import { ScreenOptions, screen, tabPage } from './routeNode';

export const ownerRoutes: RouteNode[] = [
  {
    name: 'owner',
    type: 'drawer',
    options: ScreenOptions('base.overviewMonitor'),
    children: [
      tabPage('owner/overview', 'base.navHome', 'app-tabbar-owner-selected_28', 'app-tabbar-owner-28'),
      tabPage('owner/device', 'device.device', 'icon_app_station-machine-selected_28', 'icon_app_station-machine_28'),
      tabPage('owner/settings', 'owner.navSettings', 'app-tabbar-setting-selected-28', 'app-tabbar-setting-28'),
    ],
  },
  screen('owner/station/manage', 'overView.plantManagement'),
  screen('owner/device/setting', 'owner.paramsSetting'),
];
