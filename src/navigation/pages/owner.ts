import type { PageTable } from './PageTable';

export const ownerPages = {
  'owner/overview': () => require('@/screens/stations/owner/OwnerOverview').default,
  'owner/device': () => require('@/screens/stations/owner/OwnerDeviceList').default,
  'owner/settings': () => require('@/screens/account/SettingsTab').default,
  'owner/station/manage': () => require('@/screens/stations/owner/OwnerStationManage').default,
  'owner/device/setting': () => require('@/screens/direct/parameters/OwnerDeviceSetting').default,
} satisfies PageTable;
