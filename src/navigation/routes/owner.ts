import type { RouteNode } from './routeNode';
import { ScreenOptions, screen, tabPage } from './routeNode';

export const ownerRoutes: RouteNode[] = [
  {
    name: 'owner',
    type: 'drawer',
    options: ScreenOptions('base.overviewMonitor'),
    children: [
      tabPage(
        'owner/overview',
        'base.navHome',
        'app-tabbar-owner-selected_28',
        'app-tabbar-owner-28',
        () => require('@/screens/stations/owner/OwnerOverview').default,
      ),
      tabPage(
        'owner/device',
        'device.device',
        'icon_app_station-machine-selected_28',
        'icon_app_station-machine_28',
        () => require('@/screens/stations/owner/OwnerDeviceList').default,
      ),
      tabPage(
        'owner/settings',
        'owner.navSettings',
        'app-tabbar-setting-selected-28',
        'app-tabbar-setting-28',
        () => require('@/screens/account/SettingsTab').default,
      ),
    ],
  },
  screen(
    'owner/station/manage',
    'overView.plantManagement',
    () => require('@/screens/stations/owner/OwnerStationManage').default,
  ),
  screen('owner/device/setting', 'owner.paramsSetting'),
];
