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
  '/screens/paramsController/deviceMaintain': { sn: string };
  '/screens/paramsController/batteryList': { sn: string };
  '/screens/paramsController/deviceLog': PageParams;
  '/screens/paramsController/deviceLog/detail': PageParams;
  '/screens/paramsController/AFCI': { sn: string; status?: string };
  '/screens/paramsController/AFCITest': { sn: string; disable?: boolean };
  '/screens/paramsController/firmwareUpdate': PageParams;
  '/screens/paramsController/firmwareUpdateForKXV_25_50k': PageParams;
  '/screens/paramsController/socAdjustment': { sn: string; option?: string };
  '/screens/paramsController/firmwareUpdating': PageParams;
  '/screens/common/settings/upgrade/FirmwareRecord': PageParams;
  '/screens/serverError': { msg?: string } | undefined;
}
