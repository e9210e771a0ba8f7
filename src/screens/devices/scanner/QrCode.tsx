import { usePageParams } from '@/core/navigation/usePageParams';
import { DirectScanner } from './DirectScanner';
import { StationScanner } from './StationScanner';

/** Reads the code on a device, to reach the device itself or to add it to a station. */
export default function QrCode() {
  const params = usePageParams('/station/device/scanDevice');
  return params.from === 'directConnect' ? <DirectScanner /> : <StationScanner station={params} />;
}
