import type { PageTable } from '../PageTable';

export const v1FleetPages = {
  '/pages/statistics/overview': () => require('@/v1/screens/monitor/MonitorOverviewV1').default,
  '/pages/station/stationMonitor': () => require('@/v1/screens/monitor/StationMonitor').default,
  '/pages/station/deviceMonitor': () => require('@/v1/screens/monitor/DeviceMonitor').default,
  '/pages/station/instanceFilter': () => require('@/v1/screens/monitor/InstanceFilter').default,
  '/pages/station/instanceSearch': () => require('@/v1/screens/monitor/InstanceSearch').default,
} satisfies PageTable;
