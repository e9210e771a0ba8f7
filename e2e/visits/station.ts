import type { stationPages } from '../../src/navigation/pages/station';
import type { VisitsOf } from './VisitsOf';

export const stationVisits: VisitsOf<typeof stationPages> = {
  '/device/history': {},
  '/charging/device': {},
  '/deviceDg/history-dg': {},
  '/device/real-time': { params: { sn: 'A110240001740056', name: 'Hybrid inverter' } },
  '/station/device/scanDevice': { as: 'nobody', params: { from: 'directConnect' } },
};
