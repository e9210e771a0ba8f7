import type { intelligentPages } from '../../src/navigation/pages/intelligent';
import { serials } from './serials';
import type { VisitsOf } from './VisitsOf';

const sn = serials.hybrid;
const entry = {
  id: '1',
  time: '2025-06-10 14:05:00',
  stationUTC: 'UTC+01:00',
  stationName: 'Hill 7',
  logDetail: 'No prices for the next day',
  type: 'INTELLIGENT_MODE_SOURCE',
  dataSource: 'ENTSOE',
  country: 'Deutschland (Germany)',
  bzn: 'DE-LU',
  reason: 'The price source has not published the prices in time.',
  description: 'Without prices the inverter runs in general mode.',
};

export const intelligentVisits: VisitsOf<typeof intelligentPages> = {
  '/screens/paramsController/dynamicTime': { params: { sn } },
  RevenueDetail: { params: { sn, date: '', dateType: 'toDate' } },
  '/screens/paramsController/IntelligentMode/ErrorLog': { params: { sn } },
  '/screens/paramsController/IntelligentMode/ErrorLog/Detail': { params: { content: entry } },
};
