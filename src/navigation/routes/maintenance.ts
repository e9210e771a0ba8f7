import type { RouteNode } from './routeNode';
import { fullScreen, screen, tabPage } from './routeNode';

export const maintenanceRoutes: RouteNode[] = [
  {
    name: 'firmware',
    type: 'tab',
    children: [
      tabPage('/firmware/firmwareList', 'device.upgrade', 'icon_app_firmware-selected_28', 'icon_app_firmware_28'),
      tabPage(
        '/firmware/history',
        'upgrade.record',
        'icon_app_upgrade-records-selected_28',
        'icon_app_upgrade-records_28',
      ),
    ],
  },
  screen('/device/subStatus', 'upgrade.detail'),
  screen('/screens/paramsController/ctCheck', 'directConnection.settingPage.ctCheck'),
  screen('/screens/paramsController/meterDetecResult', 'directConnection.settingPage.ctCheck'),
  screen('/screens/paramsController/autoTest', 'directConnection.autoTest.autoTestText'),
  screen('/screens/paramsController/exportSettingDoc', 'device.setting.modalTitle'),
  screen('/screens/paramsController/deviceMaintain', 'directConnection.settingPage.maintenance'),
  screen('/screens/paramsController/batteryList', 'battery.maintenance'),
  screen('/screens/paramsController/deviceLog', 'deviceLog'),
  screen('/screens/paramsController/deviceLog/detail', 'deviceLog'),
  screen('/screens/paramsController/AFCI', 'afci.params'),
  screen('/screens/paramsController/AFCITest', 'afci.test'),
  screen('/screens/paramsController/firmwareUpdate', 'device.upgrade'),
  screen('/screens/paramsController/firmwareUpdateForKXV_25_50k', 'device.upgrade'),
  screen('/screens/paramsController/socAdjustment', 'device.socReset'),
  screen('/screens/paramsController/firmwareUpdating', 'device.upgrade'),
  screen('/screens/common/settings/upgrade/FirmwareRecord', 'upgrade.detail'),
  fullScreen('/screens/serverError'),
];
