import type { BluetoothDeviceParams } from './direct';
import type { TabsParams } from './TabsParams';

export interface AddDeviceParams {
  stationId: string;
  /** How many devices the station has. */
  deviceNum?: number;
  /** The list of devices to return to once a device is added. */
  from: 'owner/device' | '/distributor/station/devices';
}

/** A device waiting to be added to a station. */
export interface PendingDeviceEntry {
  stationId: string;
  sn: string;
  code: string;
  deviceName: string;
  deviceSource: string;
  meterType?: string;
  type?: string | null;
  /** The model, where it is known. */
  deviceType?: string;
  checked?: boolean;
}

/** Values of a device that its history can show. */
export interface ParameterGroup {
  group: number;
  name: string;
  options: { key: string; header: string; unit: string }[];
}

/** A device as the lists know it. */
export interface DeviceParams {
  sn: string;
  name: string;
  id?: string;
  stationId?: string;
  deviceType?: string;
  status?: string;
  /** "onlineMeter" for a meter that others hang on. */
  meterType?: string | null;
  /** In kW. */
  ratedPower?: number | string | null;
  /** Opened by somebody who may only look; undefined where the page has to find out by the station. */
  isShare?: boolean;
}

/** Which device was put in the place of which. */
export interface ReplaceRecord {
  oldSN?: string;
  oldDeviceModel?: string;
  newSN?: string;
  newDeviceModel?: string;
  stationName?: string;
  operator?: string;
  replaceTime?: string;
  clientUTC?: string;
  remark?: string;
}

type DeviceTab = '/device/real-time' | '/device/history' | '/device/base';
type GeneratorTab = '/deviceDg/real-time-dg' | '/deviceDg/history-dg';

type ChargerTab = '/charging/home' | '/charging/device' | '/charging/base';

/** A charger's settings lie in the inverter that it hangs on. */
export interface ChargerParams {
  sn: string;
  status?: string;
  /** Serial number of that inverter. */
  dataLoggerFlag: string;
}

/** What a row of the list of devices knows of its device. */
interface RowParams {
  id: string;
  name: string;
  /** Of a generator that of the inverter to which it belongs. */
  sn?: string;
  meterType?: string | null;
  stationId?: string;
}

/** A device that is on its way into a station by Bluetooth. */
export interface ProvisioningParams extends Omit<AddDeviceParams, 'deviceNum'> {
  device: BluetoothDeviceParams;
}

export interface StationParams {
  device: TabsParams<Pick<StationParams, DeviceTab | '/device/warning'>>;
  '/device/real-time': DeviceParams;
  '/device/history': undefined;
  '/device/warning': undefined;
  '/device/base': undefined;
  smartDevice: TabsParams<Pick<StationParams, DeviceTab>>;
  deviceDg: TabsParams<Pick<StationParams, GeneratorTab>>;
  '/deviceDg/real-time-dg': DeviceParams;
  '/deviceDg/history-dg': undefined;
  charging: TabsParams<Pick<StationParams, ChargerTab>>;
  '/charging/home': { sn: string } | undefined;
  '/charging/device': undefined;
  '/charging/base': undefined;
  '/station/device/replaceDetail': ReplaceRecord;
  /** `otherKeys` are chosen at first. */
  '/station/device/history-export': {
    sn: string;
    stationId?: string;
    otherParamOptions?: ParameterGroup[];
    otherKeys?: ParameterGroup['options'];
  };
  '/charging/setting': undefined;
  '/station/device/selectDeviceType': AddDeviceParams;
  /** "directConnect" leads to the device itself, not into a station. */
  '/station/device/scanDevice': { from: 'directConnect' } | AddDeviceParams;
  /** `type` is the kind that the device has to be of. */
  '/station/device/add': AddDeviceParams & { type?: string; sn?: string; code?: string };
  '/station/device/addDg': (AddDeviceParams & { type: 'add' }) | (RowParams & { type: 'edit' });
  '/station/device/scanCaptureRods': AddDeviceParams;
  '/station/device/communicationMethod': ProvisioningParams;
  '/station/device/captureRodsWiFiSetting': ProvisioningParams;
  '/station/device/captureRodsLanSetting': ProvisioningParams;
  /** `isUnsent`: the device has not taken its settings. */
  '/station/device/internetConfiguration': ProvisioningParams & { isUnsent?: boolean };
  '/station/device/addCaptureRods': ProvisioningParams;
  '/station/device/captureRodsBase': { sn: string; deviceName?: string };
  '/station/device/barCodeScanner': { fieldName: 'SN' | 'checkCode' | 'SNandCode' };
  '/station/device/swap': { sn?: string; stationId: string };
  '/station/device/edit': RowParams;
  '/station/device/addList': Omit<AddDeviceParams, 'deviceNum'> & { deviceList: PendingDeviceEntry[] };
  '/station/device/editDeviceName': Pick<PendingDeviceEntry, 'sn' | 'deviceName' | 'meterType' | 'type'>;
  '/station/create': undefined;
  '/station/edit': { type: 'edit'; stationId: string };
  /** An owner's new station comes with its name. */
  '/station/success': { stationId: string; stationName?: string };
  '/charging/timecontrol': ChargerParams;
  '/charging/warn': { sn: string };
  '/charging/modedes': { mode: 'Fast' | 'Green' };
  '/charging/timecontrollEdit': ChargerParams & { timeGroupIndex: number };
  '/charging/advanceSetting': ChargerParams;
}
