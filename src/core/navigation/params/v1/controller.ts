import type { TabsParams } from '../TabsParams';
import type { DeviceRecordV1, FirmwareDeviceV1, SettingLogRecord, UpgradeRecordV1 } from './records';

interface DeviceParams {
  deviceInfo: DeviceRecordV1;
  isEditable?: boolean;
}

/** What a row of the settings hands to the page that sets its value. */
interface SettingParams {
  deviceInfo: DeviceRecordV1;
  isOnline?: boolean;
  value?: string;
  valueName?: string;
  selectorKey?: string;
}

interface MeterCheckParams extends Partial<DeviceParams> {
  previousRoute?: string;
}

interface FirmwareTabs {
  /** The wizard has led here, so the way back is the home. */
  '/pages/firmware/firmwareList': { isSiteWizard?: boolean } | undefined;
  '/pages/firmware/history': { isSiteWizard?: boolean } | undefined;
}

export interface V1ControllerParams extends FirmwareTabs {
  '/pages/controller/index': DeviceParams;
  '/pages/controller/statement': (Partial<DeviceParams> & { isShowBtn?: boolean }) | undefined;
  '/pages/controller/passwordValid': DeviceParams;
  '/pages/controller/configurationWizard': DeviceParams;
  '/pages/controller/gridConnectionParameters': DeviceParams;
  '/pages/controller/loadManagement': DeviceParams;
  '/pages/controller/parameterSettings': DeviceParams & {
    title: string;
    parameterKeyList: readonly string[];
    navKey?: string;
    isProtected?: boolean;
  };
  '/pages/controller/d01Setting': SettingParams;
  '/pages/controller/timingControl': SettingParams;
  '/pages/controller/autoTest': SettingParams;
  '/pages/configuration/workModeSetting': SettingParams;
  '/pages/configuration/switchSetting': SettingParams;
  '/pages/configuration/timeGroup': SettingParams;
  '/pages/controller/operationLog': DeviceParams;
  '/pages/controller/logDetails': { logItem: SettingLogRecord };
  '/pages/controller/meterInspection': DeviceParams;
  '/pages/controller/meterDetectStep': MeterCheckParams;
  '/pages/controller/meterDetectResult': MeterCheckParams;
  'pages/controller/exportSettingDoc': { deviceSn: string };
  '/pages/firmware': { isSiteWizard?: boolean; isRefresh?: boolean } | TabsParams<FirmwareTabs> | undefined;
  '/pages/firmware/historySingle': { menuId?: string } | undefined;
  '/pages/firmware/updateDetails': { firmwareItem: FirmwareDeviceV1 };
  '/pages/firmware/historyDetails': { firmwareItem: UpgradeRecordV1 };
}
