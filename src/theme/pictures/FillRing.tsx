import Svg, { Circle } from 'react-native-svg';

import appTheme from '@/theme/appTheme';
import { mix } from './shades';

/** The ring around the fill animation. */
export function FillRing({ color = appTheme.buttonColor, size = 160 }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 160 160" fill="none" aria-hidden>
      <Circle cx={80} cy={80} r={76} stroke={mix(color, '#ffffff', 0.8)} strokeWidth={6} />
      <Circle
        cx={80}
        cy={80}
        r={76}
        stroke={color}
        strokeWidth={6}
        strokeLinecap="round"
        strokeDasharray={[300, 180]}
        transform="rotate(-200 80 80)"
      />
    </Svg>
  );
}
