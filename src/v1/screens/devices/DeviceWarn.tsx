import { useState } from 'react';
import { usePageParams } from '@/core/navigation/usePageParams';
import { useNavBar } from '@/v1/devices/useNavBar';
import { useWarnings } from '@/v1/warnings/useWarnings';
import { WarnList } from '@/v1/warnings/WarnList';
import { firstWarnQuery } from '@/v1/warnings/warnQuery';

/** The warnings of a device in the last three months. */
export default function DeviceWarn() {
  const { deviceInfo, previousRoute } = usePageParams('/pages/station/deviceDetails/warn');
  useNavBar({ deviceInfo, previousRoute });
  const [query] = useState(() => (deviceInfo.deviceSn ? firstWarnQuery(deviceInfo.deviceSn) : null));
  return <WarnList of={useWarnings(query)} />;
}
