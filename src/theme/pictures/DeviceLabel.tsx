import Svg, { G, Path, Rect, Text } from 'react-native-svg';

import appTheme from '@/theme/appTheme';
import { mix } from './shades';

const BAR_WIDTHS = [
  3, 1, 2, 1, 1, 3, 1, 2, 4, 1, 1, 2, 3, 1, 2, 2, 1, 4, 1, 1, 3, 2, 1, 1, 2, 3, 1, 1, 4, 2, 1, 3, 1, 2, 1, 1, 3,
];

function bars(left: number, unit: number): string {
  let x = left;
  return BAR_WIDTHS.map((width, i) => {
    const start = x;
    x += width * unit;
    return i % 2 === 0 ? `M${start} 0H${x}V34H${start}Z` : '';
  }).join('');
}

/** A device's label with its serial number and check code marked: where to look before typing them in. */
export function DeviceLabel({ color = appTheme.buttonColor }) {
  const tint = mix(color, '#ffffff', 0.88);
  return (
    <Svg width="100%" height={160} viewBox="0 0 320 160" aria-hidden>
      <Rect x={20} y={4} width={280} height={152} rx={14} fill={tint} />
      <Rect x={44} y={20} width={232} height={120} rx={6} fill="#ffffff" stroke={mix(color, '#ffffff', 0.6)} />
      <Path d={bars(0, 2.8)} transform="translate(60 32)" fill="#333333" />
      <G fill="none" stroke={color} strokeWidth={1.5}>
        <Rect x={56} y={74} width={208} height={24} rx={4} />
        <Rect x={56} y={106} width={140} height={24} rx={4} />
      </G>
      <G fontSize={12} fill="#333333">
        <Text x={64} y={90}>
          SN: 1234567890ABCDEF
        </Text>
        <Text x={64} y={122}>
          Check code: 123456
        </Text>
      </G>
    </Svg>
  );
}
