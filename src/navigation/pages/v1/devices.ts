import type { PageTable } from '../PageTable';

export const v1DevicesPages = {
  '/pages/station/stationDetails/deviceList': () => require('@/v1/screens/devices/StationDeviceList').default,
  '/pages/station/edit/editDevice': () => require('@/v1/screens/devices/EditDevice').default,
  '/pages/filter/index': () => require('@/v1/screens/filter/FilterPage').default,
} satisfies PageTable;
