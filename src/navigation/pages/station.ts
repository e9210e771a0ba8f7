import type { PageTable } from './PageTable';

export const stationPages = {
  '/device/history': () => require('@/screens/devices/history/DeviceHistory').default,
  '/charging/device': () => require('@/screens/devices/history/DeviceHistory').default,
  '/deviceDg/history-dg': () => require('@/screens/devices/history/GeneratorHistory').default,
  '/device/real-time': () => require('@/screens/devices/live/DeviceRealTimeView').default,
  '/station/device/scanDevice': () => require('@/screens/devices/scanner/QrCode').default,
} satisfies PageTable;
