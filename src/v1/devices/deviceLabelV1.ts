import { deviceLabel } from '@/components/devices/deviceLabel';
import type { DeviceRecordV1 } from '@/core/navigation/params/v1/records';

/** Tells a device from all others: by name and serial number. */
export const deviceLabelV1 = ({ deviceSn, deviceName }: Pick<DeviceRecordV1, 'deviceSn' | 'deviceName'>): string =>
  deviceLabel({ sn: deviceSn, name: deviceName }) || '--';
