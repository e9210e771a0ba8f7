import type { DeviceRecordV1 } from '@/core/navigation/params/v1/records';
import type { StationInfoV1 } from '@/core/navigation/params/v1/stations';
import { navigate } from '@/core/navigation/rootNavigation';

/** Other devices may hang on it. */
const isSmart = ({ deviceType = 0, installPosition }: DeviceRecordV1) =>
  [3, 4, 5].includes(deviceType) || (deviceType === 6 && installPosition === 2);

/** Opens the tabs of a device's kind. `from` names the page to which their arrows lead. */
export function openDeviceV1(device: DeviceRecordV1, from: string, stationInfo?: StationInfoV1): void {
  const { id, modelType, modeltype } = device;
  navigate(isSmart(device) ? '/pages/station/smartDeviceDetails' : '/pages/station/deviceDetails', {
    deviceInfo: { ...device, deviceId: id, modelType: modelType ?? modeltype },
    stationInfo,
    previousRoute: from,
  });
}
