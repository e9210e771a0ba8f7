import { stationIds } from '../../simulator/plant/seedStations';
import type { distributorPages } from '../../src/navigation/pages/distributor';
import type { VisitsOf } from './VisitsOf';

export const distributorVisits: VisitsOf<typeof distributorPages> = {
  'distributor/overview': { as: 'installer' },
  'distributor/station': { as: 'installer' },
  'distributor/warn': { as: 'installer' },
  'distributor/settings': { as: 'installer' },
  '/distributor/station/overview': { as: 'installer', params: { id: stationIds.lane, name: 'Sunny Lane 12' } },
  '/distributor/station/devices': { as: 'installer' },
  '/distributor/station/warning': { as: 'installer' },
  '/distributor/station/detail': { as: 'installer' },
  'distributor/warn/detail': { as: 'installer', params: { id: 'alarm-7' } },
  '/alarm/shield': { as: 'installer', params: { sn: 'A110240001740056' } },
};
