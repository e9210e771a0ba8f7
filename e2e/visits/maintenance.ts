/*
 * Lists sample visits to the maintenance routes as plain data: the key is the route name, as names
 * the visitor and params is what the route receives. Devices are picked from the shared serials by
 * what they have, so the arc visits use arcFault and the meter and firmware visits the hybrid. The
 * page map is imported as a type only, so loading this table loads no page code.
 */
import type { maintenancePages } from '../../src/navigation/pages/maintenance';
import { serials } from './serials';
import type { VisitsOf } from './VisitsOf';

/**
 * Reaches deviceMaintain, socAdjustment and batteryList through the shorthand { sn }. The KXV
 * firmware visit writes the same serial out as a literal, so it does not follow a change made
 * here.
 */
const sn = serials.ownBattery;

/**
 * The subStatus and serverError entries name no visitor, and leave that choice to whoever reads
 * the table.
 */
export const maintenanceVisits: VisitsOf<typeof maintenancePages> = {
  '/device/subStatus': { params: { value: 'Feeds in', tag: 'R2', instruction: 'There is nothing to do.' } },
  '/screens/paramsController/deviceMaintain': { as: 'installer', params: { sn } },
  '/screens/paramsController/socAdjustment': { as: 'installer', params: { sn, option: 'DAYS_7' } },
  '/screens/paramsController/batteryList': { as: 'director', params: { sn } },
  '/screens/paramsController/AFCI': { as: 'installer', params: { sn: serials.arcFault } },
  '/screens/paramsController/AFCITest': { as: 'installer', params: { sn: serials.arcFault } },
  '/screens/paramsController/ctCheck': { as: 'installer', params: { sn: serials.hybrid } },
  '/screens/paramsController/meterDetecResult': { as: 'installer', params: { sn: serials.hybrid } },
  '/screens/paramsController/deviceLog': { as: 'installer', params: { sn: serials.hybrid } },
  '/screens/paramsController/deviceLog/detail': {
    as: 'installer',
    params: { logId: 'task-1', logTypeEnum: 'FIRMWARE' },
  },
  '/screens/paramsController/exportSettingDoc': { as: 'installer', params: { deviceSn: serials.hybrid } },
  '/screens/paramsController/autoTest': { as: 'installer', params: { sn: serials.hybrid, locale: 'en' } },
  '/screens/serverError': { params: { msg: 'We are back at 14:00.' } },
  '/screens/paramsController/firmwareUpdate': { as: 'installer', params: { sn: serials.hybrid } },
  '/screens/paramsController/firmwareUpdating': { as: 'installer' },
  '/screens/paramsController/firmwareUpdateForKXV_25_50k': {
    as: 'installer',
    params: {
      updateKXVInfo: {
        deviceList: [{ deviceSn: 'A110240000832005', currentVersion: 'V5.10', latestVersion: 'V5.18' }],
        firmwareDesc: [{ v: 'English', desc: 'Better support for grid codes.' }],
      },
      stationId: '',
      routeName: '/distributor/station/devices',
    },
  },
  '/firmware/firmwareList': { as: 'installer' },
  '/firmware/history': { as: 'installer' },
  '/screens/common/settings/upgrade/FirmwareRecord': { as: 'installer', params: { taskId: 'task-1' } },
};
