import type { PageParams } from '../PageParams';

export interface V1ControllerParams {
  '/pages/controller/index': PageParams;
  '/pages/controller/parameterSettings': PageParams;
  '/pages/controller/configurationWizard': PageParams;
  '/pages/controller/d01Setting': PageParams;
  '/pages/controller/loadManagement': PageParams;
  '/pages/controller/timingControl': PageParams;
  '/pages/controller/autoTest': PageParams;
  '/pages/configuration/workModeSetting': PageParams;
  '/pages/configuration/switchSetting': PageParams;
  '/pages/configuration/timeGroup': PageParams;
  '/pages/controller/gridConnectionParameters': PageParams;
  '/pages/controller/passwordValid': PageParams;
  '/pages/controller/statement': PageParams;
  '/pages/controller/operationLog': PageParams;
  '/pages/controller/logDetails': PageParams;
  '/pages/controller/meterInspection': PageParams;
  '/pages/controller/meterDetectStep': PageParams;
  '/pages/controller/meterDetectResult': PageParams;
  'pages/controller/exportSettingDoc': PageParams;
  '/pages/firmware/historySingle': PageParams;
  '/pages/firmware/updateDetails': PageParams;
  '/pages/firmware/historyDetails': PageParams;
  '/pages/firmware': PageParams;
  '/pages/firmware/firmwareList': PageParams;
  '/pages/firmware/history': PageParams;
}
