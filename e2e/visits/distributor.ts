/*
 * Opens the distributor pages as installer, which has to be said each time because a visit without
 * it falls to an owner.
 */
import { stationIds } from '../../simulator/plant/seedStations';
import type { distributorPages } from '../../src/navigation/pages/distributor';
import type { VisitsOf } from './VisitsOf';

/**
 * The id follows the seeded plant when that changes; the name is written out here and does not.
 */
const station = { id: stationIds.lane, name: 'Sunny Lane 12' };

export const distributorVisits: VisitsOf<typeof distributorPages> = {
  'distributor/overview': { as: 'installer' },
  'distributor/station': { as: 'installer' },
  'distributor/warn': { as: 'installer' },
  'distributor/settings': { as: 'installer' },
  '/distributor/station/overview': { as: 'installer', params: station },
  '/distributor/station/devices': { as: 'installer', params: station },
  '/distributor/station/warning': { as: 'installer', params: station },
  '/distributor/station/detail': { as: 'installer', params: station },
  'distributor/warn/detail': { as: 'installer', params: { id: 'alarm-7' } },
  '/alarm/shield': { as: 'installer', params: { sn: 'A110240001740056' } },
};
