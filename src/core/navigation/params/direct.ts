import type { TextKey } from '@/i18n/dictionary';
import type { ChoiceParams } from './parameters';

interface ParameterGroupParams {
  /** The basic parameters when missing. */
  key?:
    | 'basicControll'
    | 'communication'
    | 'powerControllQ7ZDPlus'
    | 'featureControllGrid'
    | 'featureControllQ7ZDPlus'
    | 'customSwitch';
  /** The page's title. */
  name?: TextKey;
}

/** How the device in session is reached; "barcode" is Bluetooth as well. */
type DeviceWay = 'wifi' | 'bluetooth' | 'barcode';

/** A device connected by Bluetooth; its name is its serial number. */
export interface BluetoothDeviceParams {
  id?: string;
  name?: string;
}

export interface DirectParams {
  directConnection: { screen: string; params?: object } | undefined;
  'directConnection/home': { from?: DeviceWay } | undefined;
  'directConnection/params': undefined;
  'directConnection/setting': undefined;
  /** From the two pages before a login the way back leads to the login. */
  'directConnection/login': { from?: 'loadingPage' | 'loginPage' } | undefined;
  'directConnection/login_http': undefined;
  'directConnection/quickSetting': undefined;
  'directConnection/firmwareUpdate': undefined;
  /** With the serial number of a scanned code that device is connected by itself. */
  '/directConnection/bleConnection': { sn?: string } | undefined;
  /** The device `sn` is connected by itself a while after it has turned up. */
  '/directConnection/bleConnectionSearch': { snForSearch?: string; sn?: string } | undefined;
  '/directConnection/userLogin': { from: DeviceWay };
  '/directConnection/wifiConnection': undefined;
  '/directConnection/ConnectionWayTips': undefined;
  '/directConnection/BarcodeConnectWay': undefined;
  'directConnection/dgRealTimeInfo': undefined;
  'directConnection/dgSetting': undefined;
  'directConnection/quickSetting/stepByStep': undefined;
  'directConnection/paramSetting/basicControll': ParameterGroupParams | undefined;
  'directConnection/paramSetting/powerControll': undefined;
  'directConnection/paramSetting/gridControll': undefined;
  'directConnection/paramSetting/featureControll': undefined;
  'directConnection/paramSetting/pageList': ChoiceParams;
  'directConnection/paramSetting/workModel': ChoiceParams;
  'directConnection/paramSetting/deviceControll': undefined;
  'directConnection/paramSetting/ownerControll': undefined;
  'directConnection/wifiSetting': undefined;
  'directConnection/netSetting': undefined;
  /** The datalogger that joins a network, and whether it has not taken its settings. */
  'directConnection/netSetting/progress': { device: BluetoothDeviceParams; isUnsent?: boolean };
  'directConnection/chargeManager': undefined;
  /** The number of the period, counted from 1. */
  'directConnection/chargeManager/edit': { number: number };
  /** Brand and model, such as "1_2". */
  '/directConnection/batterySelect': { value?: string | readonly string[] } | undefined;
  '/directConnection/captureRodsWiFiSetting': { device: BluetoothDeviceParams; isFromDirect: true };
  '/directConnection/captureRodsLanSetting': { device: BluetoothDeviceParams; isFromDirect: true };
  '/directConnection/scanDeviceForFilter': undefined;
}
