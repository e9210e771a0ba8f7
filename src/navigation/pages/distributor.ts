import type { PageTable } from './PageTable';

export const distributorPages = {
  'distributor/overview': () => require('@/screens/stations/installer/DistributorOverview').default,
  'distributor/station': () => require('@/screens/stations/installer/DistributorStationList').default,
  'distributor/warn': () => require('@/screens/alarms/AlarmList').default,
  'distributor/settings': () => require('@/screens/account/SettingsTab').default,
  '/distributor/station/overview': () => require('@/screens/stations/installer/StationOverview').default,
  '/distributor/station/devices': () => require('@/screens/stations/installer/StationMachine').default,
  '/distributor/station/warning': () => require('@/screens/alarms/AlarmList').default,
  '/distributor/station/detail': () => require('@/screens/stations/installer/DistributorStationDetail').default,
  'distributor/warn/detail': () => require('@/screens/alarms/AlarmDetail').default,
  '/alarm/shield': () => require('@/screens/devices/live/AlarmShield').default,
} satisfies PageTable;
