import type { maintenancePages } from '../../src/navigation/pages/maintenance';
import { serials } from './serials';
import type { VisitsOf } from './VisitsOf';

const sn = serials.ownBattery;

export const maintenanceVisits: VisitsOf<typeof maintenancePages> = {
  '/device/subStatus': { params: { value: 'Feeds in', tag: 'R2', instruction: 'There is nothing to do.' } },
  '/screens/paramsController/deviceMaintain': { as: 'installer', params: { sn } },
  '/screens/paramsController/socAdjustment': { as: 'installer', params: { sn, option: 'DAYS_7' } },
  '/screens/paramsController/batteryList': { as: 'director', params: { sn } },
  '/screens/paramsController/AFCI': { as: 'installer', params: { sn: serials.arcFault } },
  '/screens/paramsController/AFCITest': { as: 'installer', params: { sn: serials.arcFault } },
  '/screens/serverError': { params: { msg: 'We are back at 14:00.' } },
};
