import { create } from 'qrcode';
import Svg, { Path } from 'react-native-svg';

import appTheme from '@/theme/appTheme';

const QUIET_ZONE = 4; // modules that a reader needs to see empty on each side

const { domain } = appTheme;

/** The page from which phones get this edition's client. */
const downloadAddress = `${typeof domain === 'string' ? domain : domain.EU}/download/`;

/** The QR code of an address: black on white whatever the edition, so that every camera reads it. */
export function QrImage({ address = downloadAddress, size = 200 }) {
  const { data, size: count } = create(address, { errorCorrectionLevel: 'M' }).modules;
  const dark = Array.from(data, (isDark, i) => (isDark ? `M${i % count} ${Math.floor(i / count)}h1v1h-1z` : ''));
  const total = count + 2 * QUIET_ZONE;
  return (
    <Svg
      width={size}
      height={size}
      viewBox={`${-QUIET_ZONE} ${-QUIET_ZONE} ${total} ${total}`}
      role="img"
      aria-label={address}
    >
      <Path d={`M${-QUIET_ZONE} ${-QUIET_ZONE}h${total}v${total}h${-total}z`} fill="#ffffff" />
      <Path d={dark.join('')} fill="#000000" />
    </Svg>
  );
}
