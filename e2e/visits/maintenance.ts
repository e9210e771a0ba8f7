import type { maintenancePages } from '../../src/navigation/pages/maintenance';
import type { VisitsOf } from './VisitsOf';

export const maintenanceVisits: VisitsOf<typeof maintenancePages> = {
  '/device/subStatus': { params: { value: 'Feeds in', tag: 'R2', instruction: 'There is nothing to do.' } },
};
