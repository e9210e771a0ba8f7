import type { RouteNode } from '../routeNode';
import { screenV1, tabPageV1 } from '../routeNode';

export const v1ControllerRoutes: RouteNode[] = [
  screenV1('/pages/controller/index', 'paramsSetting'),
  screenV1('/pages/controller/parameterSettings', ''),
  screenV1('/pages/controller/configurationWizard', 'configurationWizard'),
  screenV1('/pages/controller/d01Setting', 'd01Setting'),
  screenV1('/pages/controller/loadManagement', 'loadManagement'),
  screenV1('/pages/controller/timingControl', 'timingControl'),
  screenV1('/pages/controller/autoTest', 'autoTest'),
  screenV1('/pages/configuration/workModeSetting', 'operatingMode'),
  screenV1('/pages/configuration/switchSetting', 'deviceTending'),
  screenV1('/pages/configuration/timeGroup', 'timeGroup'),
  screenV1('/pages/controller/gridConnectionParameters', 'GridConnectionParameters'),
  screenV1('/pages/controller/passwordValid', 'passwordValidation'),
  screenV1('/pages/controller/statement', 'statement'),
  screenV1('/pages/controller/operationLog', 'deviceLog'),
  screenV1('/pages/controller/logDetails', 'deviceLogDetails'),
  screenV1('/pages/controller/meterInspection', 'meterDetection'),
  screenV1('/pages/controller/meterDetectStep', 'ctDetection'),
  screenV1('/pages/controller/meterDetectResult', 'ctDetection'),
  screenV1('pages/controller/exportSettingDoc', 'exportPreView'),
  screenV1('/pages/firmware/historySingle', 'updateHistory'),
  screenV1('/pages/firmware/updateDetails', 'firmwareUpdate'),
  screenV1('/pages/firmware/historyDetails', 'updateDetailsLogs'),
  {
    name: '/pages/firmware',
    type: 'tab',
    options: { headerShown: false },
    children: [
      tabPageV1('/pages/firmware/firmwareList', 'firmwareUpdate', 'icon-gujianshengji'),
      tabPageV1('/pages/firmware/history', 'updateHistory', 'icon-shengjijilu'),
    ],
  },
];
