import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import appTheme from '@/theme/appTheme';
import { mix } from '@/theme/pictures/shades';

const color = appTheme.buttonColor;
const pale = mix(color, '#ffffff', 0.85);

/** A phone that gets something new. */
export const UpdatePicture = () => (
  <Svg width={180} height={168} viewBox="0 0 180 168" aria-hidden>
    <Circle cx={90} cy={84} r={82} fill="#ffffff" />
    <Circle cx={90} cy={84} r={74} fill={pale} />
    <G fill={mix(color, '#ffffff', 0.6)}>
      <Circle cx={34} cy={58} r={5} />
      <Circle cx={148} cy={100} r={6} />
      <Circle cx={140} cy={46} r={3} />
      <Circle cx={42} cy={118} r={3} />
    </G>
    <Rect x={58} y={26} width={64} height={116} rx={12} fill={mix(color, '#000000', 0.15)} />
    <Rect x={63} y={34} width={54} height={100} rx={6} fill="#ffffff" />
    <Rect x={82} y={29} width={16} height={2} rx={1} fill={pale} />
    <Circle cx={90} cy={84} r={21} fill={color} />
    <Path
      d="M90 94V75m-8 7 8-8 8 8"
      fill="none"
      stroke="#ffffff"
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
