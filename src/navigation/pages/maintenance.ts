import type { PageTable } from './PageTable';

export const maintenancePages = {
  '/device/subStatus': () => require('@/screens/devices/live/DeviceSubStatus').default,
  '/screens/paramsController/deviceMaintain': () => require('@/screens/maintenance/device/DeviceMaintain').default,
  '/screens/paramsController/socAdjustment': () => require('@/screens/maintenance/device/SocAdjustment').default,
  '/screens/paramsController/batteryList': () => require('@/screens/maintenance/device/BatteryMaintain').default,
  '/screens/paramsController/AFCI': () => require('@/screens/maintenance/device/AFCI').default,
  '/screens/paramsController/AFCITest': () => require('@/screens/maintenance/device/AFCITest').default,
  '/screens/serverError': () => require('@/screens/maintenance/device/ServerError').default,
} satisfies PageTable;
