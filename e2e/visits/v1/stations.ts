/*
 * Lists visits to the v1 station detail routes, with ids from the simulator's seed data. The
 * overview shows the farm, the other two the lane; shareForm takes a bare stationId where they
 * take a stationInfo object.
 */
import { stationIds } from '../../../simulator/plant/seedStations';
import type { v1StationsPages } from '../../../src/navigation/pages/v1/stations';
import type { VisitsOf } from '../VisitsOf';

const stationInfo = { stationId: stationIds.farm, stationName: 'Hill Farm' };

export const v1StationsVisits: VisitsOf<typeof v1StationsPages> = {
  '/pages/station/stationDetails/overview': { params: { stationInfo } },
  '/pages/station/stationDetails/stationInfo': {
    params: { stationInfo: { stationId: stationIds.lane, stationName: 'Sunny Lane 12' } },
  },
  'pages/station/stationDetails/shareForm': { params: { stationId: stationIds.lane } },
};
