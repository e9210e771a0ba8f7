import { getDeviceTypeBySn } from '@/device/identity/deviceSnRules';
import type { FoundDevice } from '@/device/link/bleClient';
import { DeviceTiles } from '../devices/DeviceTiles';

interface FoundDevicesProps {
  devices: readonly FoundDevice[];
  onChoose: (device: FoundDevice) => void;
}

/** Devices nearby by serial number and model. */
export const FoundDevices = ({ devices, onChoose }: FoundDevicesProps) => (
  <DeviceTiles
    tiles={devices.map((device) => ({
      key: device.id,
      category: getDeviceTypeBySn(device.name) || 'GRID_INVERTER',
      title: device.name,
      text: device.deviceType ?? '',
      onPress: () => onChoose(device),
    }))}
  />
);
