import Svg, { Circle, Path, Rect } from 'react-native-svg';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { mix } from '@/theme/pictures/shades';

const color = appTheme.buttonColor;

/** A communication module, its button marked. */
export const ModulePicture = () => (
  <Svg width={180} height={110} viewBox="0 0 180 110" fill="none" aria-hidden>
    <Rect x={20} y={35} width={22} height={40} rx={4} fill={ink.disabled} />
    <Rect
      x={42}
      y={22}
      width={108}
      height={66}
      rx={14}
      fill={ink.paper}
      stroke={mix(color, ink.paper, 0.5)}
      strokeWidth={2}
    />
    <Path d="M62 42H84M62 55H78M62 68H84" stroke={mix(color, ink.paper, 0.6)} strokeWidth={3} strokeLinecap="round" />
    <Circle cx={120} cy={55} r={9} fill={color} />
    <Circle cx={120} cy={55} r={17} stroke={ink.error} strokeWidth={2.5} />
  </Svg>
);
