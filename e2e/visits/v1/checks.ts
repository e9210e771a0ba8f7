/*
 * Lists visits to the v1 firmware and controller routes, all as installer. Wherever a device is
 * given it is the hybrid inverter, but the routes take it in different forms: inside deviceInfo,
 * inside firmwareItem or as a bare deviceSn.
 */
import type { v1ChecksPages } from '../../../src/navigation/pages/v1/checks';
import { serials } from '../serials';
import type { VisitsOf } from '../VisitsOf';

/**
 * Shared by seven controller visits, so a change here reaches them all; exportSettingDoc takes the
 * serial alone.
 */
const deviceInfo = { id: 'dev-1001', deviceSn: serials.hybrid };
/**
 * The firmwareItem of historyDetails. The updateDetails visit uses the same param name for another
 * shape, with the serial under sn instead of deviceSn.
 */
const upgrade = { upgradeId: 'task-1', deviceSn: serials.hybrid, upgradeStatus: 3 };

export const v1ChecksVisits: VisitsOf<typeof v1ChecksPages> = {
  '/pages/firmware/firmwareList': { as: 'installer' },
  '/pages/firmware/history': { as: 'installer' },
  '/pages/firmware/historySingle': { as: 'installer' },
  '/pages/firmware/updateDetails': { as: 'installer', params: { firmwareItem: { sn: serials.hybrid } } },
  '/pages/firmware/historyDetails': { as: 'installer', params: { firmwareItem: upgrade } },
  '/pages/controller/meterDetectStep': { as: 'installer', params: { deviceInfo } },
  '/pages/controller/meterDetectResult': { as: 'installer', params: { deviceInfo } },
  '/pages/controller/meterInspection': { as: 'installer', params: { deviceInfo } },
  '/pages/controller/statement': { as: 'installer', params: { deviceInfo } },
  '/pages/controller/passwordValid': { as: 'installer', params: { deviceInfo } },
  '/pages/controller/operationLog': { as: 'installer', params: { deviceInfo } },
  '/pages/controller/logDetails': { as: 'installer', params: { logItem: { id: 'log-1' } } },
  'pages/controller/exportSettingDoc': { as: 'installer', params: { deviceSn: serials.hybrid } },
  '/pages/controller/autoTest': { as: 'installer', params: { deviceInfo } },
};
