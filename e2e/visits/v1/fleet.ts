/*
 * Lists visits to the v1 statistics and station monitor routes, all as installer and with no
 * params, so nothing is preselected for them.
 */
import type { v1FleetPages } from '../../../src/navigation/pages/v1/fleet';
import type { VisitsOf } from '../VisitsOf';

export const v1FleetVisits: VisitsOf<typeof v1FleetPages> = {
  '/pages/statistics/overview': { as: 'installer' },
  '/pages/station/stationMonitor': { as: 'installer' },
  '/pages/station/deviceMonitor': { as: 'installer' },
  '/pages/station/instanceFilter': { as: 'installer' },
  '/pages/station/instanceSearch': { as: 'installer' },
};
