/*
 * Lists visits to the v1 controller and configuration routes, all as installer and all with the
 * same deviceInfo. They differ in what comes beside it, such as a current value, a selector key or
 * a list of parameter keys.
 */
import type { v1ControllerPages } from '../../../src/navigation/pages/v1/controller';
import { serials } from '../serials';
import type { VisitsOf } from '../VisitsOf';

/**
 * The v1 checks table has its own deviceInfo, with the same serial under another id; a change here
 * does not reach it.
 */
const deviceInfo = { id: 'cellar', deviceSn: serials.hybrid, deviceName: 'Cellar', deviceType: 2 };

/**
 * The value param is a string in both visits that set it: '2' for d01Setting and '1#1' for
 * workModeSetting.
 */
export const v1ControllerVisits: VisitsOf<typeof v1ControllerPages> = {
  '/pages/controller/index': { as: 'installer', params: { deviceInfo } },
  '/pages/controller/parameterSettings': {
    as: 'installer',
    params: {
      deviceInfo,
      title: 'Battery',
      parameterKeyList: ['batteryModel', 'hybirdworkmode', 'peakloadshiftswitch', 'gridconnecteddischargedepth'],
    },
  },
  '/pages/controller/gridConnectionParameters': { as: 'installer', params: { deviceInfo } },
  '/pages/controller/configurationWizard': { as: 'installer', params: { deviceInfo } },
  '/pages/controller/d01Setting': { as: 'installer', params: { deviceInfo, isOnline: true, value: '2' } },
  '/pages/configuration/workModeSetting': { as: 'installer', params: { deviceInfo, isOnline: true, value: '1#1' } },
  '/pages/configuration/switchSetting': {
    as: 'installer',
    params: { deviceInfo, isOnline: true, selectorKey: 'onoffsettingList' },
  },
  '/pages/configuration/timeGroup': { as: 'installer', params: { deviceInfo, isOnline: true } },
  '/pages/controller/loadManagement': { as: 'installer', params: { deviceInfo } },
  '/pages/controller/timingControl': { as: 'installer', params: { deviceInfo, isOnline: true } },
};
