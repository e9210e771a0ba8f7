import { directConnect } from '@/core/session/sessionGlobals';
import { kindOf } from '../identity/familyOf';
import { isQ7ZD } from '../identity/isQ7ZD';

const ofDatalogger = {
  name: 'CaptureRodsWifiName',
  password: 'CaptureRodsWifiPassword',
  startScan: 'CaptureRodsStartScan',
  heard: 'CaptureRodsWiFiList',
  state: 'NetWorkState',
} as const;

const ofInverter = {
  name: 'wifiName',
  password: 'wifiPassword',
  startScan: 'Q7ZDCaptureRodsStartScan',
  heard: 'Q7ZDCaptureRodsWiFiList',
  state: 'wifiState',
} as const;

/** The device that is brought into a network. */
export interface NetworkDevice {
  device: { id?: string; name?: string };
  /** Within a session with the inverter behind it. */
  isFromDirect?: boolean;
}

/** Whether it is a small inverter with its communication module inside, which has no socket for a cable. */
export const isWirelessOnly = ({ device, isFromDirect }: NetworkDevice): boolean =>
  isFromDirect ? isQ7ZD(directConnect.sn) : kindOf(device.name ?? '') === 'small';

/** The fields by which the device joins a Wi-Fi network. */
export const networkFields = (of: NetworkDevice) => (isWirelessOnly(of) ? ofInverter : ofDatalogger);
