import type { maintenancePages } from '../../src/navigation/pages/maintenance';
import type { VisitsOf } from './VisitsOf';

export const maintenanceVisits: VisitsOf<typeof maintenancePages> = {};
