import type { TabsParams } from './TabsParams';

/** Pages that tell of new firmware for a whole station. */
type StationPage = 'owner/overview' | 'owner/device' | '/distributor/station/overview' | '/distributor/station/devices';

/** Where the user returns to once an upgrade is under way: a page named alone keeps its params. */
type ReturnRoute = StationPage | { name: 'firmware'; params?: object };

/** Devices of a model family that get new firmware together, and what is new in it by language. */
interface FamilyUpgradeInfo {
  deviceList?: { deviceSn: string; currentVersion: string; latestVersion: string }[] | null;
  firmwareDesc?: { v: string; desc: string }[] | null;
}

export interface MaintenanceParams {
  firmware: TabsParams<Pick<MaintenanceParams, '/firmware/firmwareList' | '/firmware/history'>>;
  '/firmware/firmwareList': undefined;
  '/firmware/history': undefined;
  '/device/subStatus': { value?: number | string | null; tag?: string; instruction?: string };
  '/screens/paramsController/ctCheck': { sn: string };
  '/screens/paramsController/meterDetecResult': { sn: string };
  /** `locale` is the language of the report. */
  '/screens/paramsController/autoTest': { sn: string; locale: string };
  '/screens/paramsController/exportSettingDoc': { deviceSn?: string; deviceName?: string | null };
  '/screens/paramsController/deviceMaintain': { sn: string; deviceName?: string | null };
  '/screens/paramsController/batteryList': { sn: string };
  '/screens/paramsController/deviceLog': { sn: string; deviceType?: '' | 'Diesel' };
  '/screens/paramsController/deviceLog/detail': { logId: string; logTypeEnum: string; deviceType?: '' | 'Diesel' };
  '/screens/paramsController/AFCI': { sn: string; status?: string };
  '/screens/paramsController/AFCITest': { sn: string; disable?: boolean };
  /** Without a route the user returns to the device's maintenance page. */
  '/screens/paramsController/firmwareUpdate': {
    sn: string;
    deviceName?: string | null;
    routeName?: ReturnRoute | null;
    /** The device can't do without: there is no button to put it off. */
    hideNoUpgrade?: boolean;
  };
  '/screens/paramsController/firmwareUpdateForKXV_25_50k': {
    updateKXVInfo?: FamilyUpgradeInfo;
    stationId: string;
    routeName: StationPage;
  };
  '/screens/paramsController/socAdjustment': { sn: string; option?: string };
  '/screens/paramsController/firmwareUpdating':
    | { routeName?: ReturnRoute | null; sn?: string; deviceName?: string | null; previousRoute?: string }
    | undefined;
  '/screens/common/settings/upgrade/FirmwareRecord': { taskId: string };
  '/screens/serverError': { msg?: string } | undefined;
}
