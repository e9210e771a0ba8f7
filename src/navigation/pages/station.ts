import type { PageTable } from './PageTable';

export const stationPages = {
  '/station/device/scanDevice': () => require('@/screens/devices/scanner/QrCode').default,
} satisfies PageTable;
