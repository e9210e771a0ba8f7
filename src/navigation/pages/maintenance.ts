import type { PageTable } from './PageTable';

export const maintenancePages = {
  '/device/subStatus': () => require('@/screens/devices/live/DeviceSubStatus').default,
} satisfies PageTable;
