import { navigate } from '@/core/navigation/rootNavigation';
import { selectedDevice } from '@/core/session/sessionGlobals';
import type { StationDeviceItem } from './stationDeviceItem';

type Device = Omit<StationDeviceItem, 'id'>;

/** Opens the pages that a device has. */
export function openDevice(device: Device, isShare: boolean): void {
  const { sn = '', name, deviceName, deviceType, machineType } = device;
  selectedDevice.sn = sn;
  selectedDevice.name = name;

  const params = { ...device, sn, isShare };
  if (deviceType === 'CHARGING_STATION') navigate('charging', { screen: '/charging/home', params });
  else if (machineType === 'T9KF') navigate('/station/device/captureRodsBase', { sn, deviceName });
  else if (deviceType === 'DIESEL_GENERATOR') navigate('deviceDg', { screen: '/deviceDg/real-time-dg', params });
  else if (deviceType === 'SMART_DEVICE_METER' || deviceType === 'SMART_DEVICE_COLLECTOR') {
    navigate('smartDevice', { screen: '/device/real-time', params });
  } else navigate('device', { screen: '/device/real-time', params });
}
