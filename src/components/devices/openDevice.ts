import { navigate, pushPage } from '@/core/navigation/rootNavigation';
import { selectedDevice } from '@/core/session/sessionGlobals';
import type { StationDeviceItem } from './stationDeviceItem';

interface Device extends Omit<StationDeviceItem, 'id'> {
  /** Without it the device is of the station of the one in view. */
  stationId?: string;
}

/** A datalogger that stands on its inverter has a page of its own. */
export const isDatalogger = ({ machineType }: { machineType?: string | null }) => machineType === 'T9KF';

/** Opens the pages that a device has. */
export function openDevice(device: Device, isShare: boolean): void {
  const { sn = '', name, deviceName, deviceType, stationId = selectedDevice.stationId } = device;
  // The pages of another device stay beneath, for the way back. A second press finds those of this one.
  const open = selectedDevice.sn === sn ? navigate : pushPage;
  Object.assign(selectedDevice, { sn, name, stationId });

  const params = { ...device, sn, stationId, isShare };
  if (deviceType === 'CHARGING_STATION') open('charging', { screen: '/charging/home', params });
  else if (isDatalogger(device)) open('/station/device/captureRodsBase', { sn, deviceName });
  else if (deviceType === 'DIESEL_GENERATOR') open('deviceDg', { screen: '/deviceDg/real-time-dg', params });
  else if (deviceType === 'SMART_DEVICE_METER' || deviceType === 'SMART_DEVICE_COLLECTOR') {
    open('smartDevice', { screen: '/device/real-time', params });
  } else open('device', { screen: '/device/real-time', params });
}
