import type { PageParams } from './PageParams';

export interface MaintenanceParams {
  firmware: PageParams;
  '/firmware/firmwareList': PageParams;
  '/firmware/history': PageParams;
  '/device/subStatus': { value?: number | string | null; tag?: string; instruction?: string };
  '/screens/paramsController/ctCheck': PageParams;
  '/screens/paramsController/meterDetecResult': PageParams;
  '/screens/paramsController/autoTest': PageParams;
  '/screens/paramsController/exportSettingDoc': PageParams;
  '/screens/paramsController/deviceMaintain': PageParams;
  '/screens/paramsController/batteryList': PageParams;
  '/screens/paramsController/deviceLog': PageParams;
  '/screens/paramsController/deviceLog/detail': PageParams;
  '/screens/paramsController/AFCI': PageParams;
  '/screens/paramsController/AFCITest': PageParams;
  '/screens/paramsController/firmwareUpdate': PageParams;
  '/screens/paramsController/firmwareUpdateForKXV_25_50k': PageParams;
  '/screens/paramsController/socAdjustment': PageParams;
  '/screens/paramsController/firmwareUpdating': PageParams;
  '/screens/common/settings/upgrade/FirmwareRecord': PageParams;
  '/screens/serverError': PageParams;
}
