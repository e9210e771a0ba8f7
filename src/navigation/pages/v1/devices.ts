import type { PageTable } from '../PageTable';

export const v1DevicesPages = {
  '/pages/station/stationDetails/deviceList': () => require('@/v1/screens/devices/StationDeviceList').default,
  '/pages/station/edit/editDevice': () => require('@/v1/screens/devices/EditDevice').default,
  '/pages/station/deviceDetails/realtime': () => require('@/v1/screens/devices/DeviceRealtime').default,
  '/pages/station/deviceDetails/realTime': () => require('@/v1/screens/devices/DeviceRealtime').default,
  '/pages/station/deviceDetails/history': () => require('@/v1/screens/devices/DeviceHistory').default,
  '/pages/station/deviceDetails/warn': () => require('@/v1/screens/devices/DeviceWarn').default,
  '/pages/station/deviceDetails/subDeviceList': () => require('@/v1/screens/devices/SubDeviceList').default,
  '/pages/filter/index': () => require('@/v1/screens/filter/FilterPage').default,
} satisfies PageTable;
