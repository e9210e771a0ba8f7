import type { stationPages } from '../../src/navigation/pages/station';
import type { VisitsOf } from './VisitsOf';

export const stationVisits: VisitsOf<typeof stationPages> = {
  '/device/history': {},
  '/charging/device': {},
  '/deviceDg/history-dg': {},
  '/station/device/scanDevice': { as: 'nobody', params: { from: 'directConnect' } },
};
