import type { PageTable } from './PageTable';

export const maintenancePages = {
  '/device/subStatus': () => require('@/screens/devices/live/DeviceSubStatus').default,
  '/screens/paramsController/deviceMaintain': () => require('@/screens/maintenance/device/DeviceMaintain').default,
  '/screens/paramsController/socAdjustment': () => require('@/screens/maintenance/device/SocAdjustment').default,
  '/screens/paramsController/batteryList': () => require('@/screens/maintenance/device/BatteryMaintain').default,
  '/screens/paramsController/AFCI': () => require('@/screens/maintenance/device/AFCI').default,
  '/screens/paramsController/AFCITest': () => require('@/screens/maintenance/device/AFCITest').default,
  '/screens/paramsController/ctCheck': () => require('@/screens/maintenance/check/MeterDetecStep').default,
  '/screens/paramsController/meterDetecResult': () => require('@/screens/maintenance/check/MeterDetecResult').default,
  '/screens/paramsController/deviceLog': () => require('@/screens/maintenance/log/DeviceLog').default,
  '/screens/paramsController/deviceLog/detail': () => require('@/screens/maintenance/log/DeviceLogDetail').default,
  '/screens/paramsController/exportSettingDoc': () =>
    require('@/screens/maintenance/documents/ExportSettingDoc').default,
  '/screens/paramsController/autoTest': () => require('@/screens/maintenance/documents/AutoTest').default,
  '/screens/serverError': () => require('@/screens/maintenance/device/ServerError').default,
  '/screens/paramsController/firmwareUpdate': () => require('@/screens/maintenance/firmware/FirmwareUpdate').default,
  '/screens/paramsController/firmwareUpdating': () =>
    require('@/screens/maintenance/firmware/FirmwareUpdating').default,
  '/screens/paramsController/firmwareUpdateForKXV_25_50k': () =>
    require('@/screens/maintenance/firmware/FirmwareUpdateForKXV_25_50k').default,
  '/firmware/firmwareList': () => require('@/screens/maintenance/firmware/FirmwareList').default,
  '/firmware/history': () => require('@/screens/maintenance/firmware/FirmwareHistory').default,
  '/screens/common/settings/upgrade/FirmwareRecord': () =>
    require('@/screens/maintenance/firmware/FirmwareRecord').default,
} satisfies PageTable;
