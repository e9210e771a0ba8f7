import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { ink } from '@/theme/ink';
import { mix } from '@/theme/pictures/shades';

interface Props {
  color: string;
  /** Drawn 32 large in the diagram. */
  size?: number;
}

const deep = (color: string) => mix(color, '#000000', 0.3);
const pale = (color: string) => mix(color, ink.paper, 0.72);

/** A solar panel in the sun. */
export const PanelPicture = ({ color, size = 32 }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 32 32" fill="none">
    <Circle cx={25.5} cy={6} r={4} fill={pale(color)} />
    <Path d="M16 23V28.5M10.5 28.5H21.5" stroke={deep(color)} strokeWidth={2} strokeLinecap="round" />
    <Path d="M7 9H25L29.5 23H2.5Z" fill={color} stroke={color} strokeWidth={2} strokeLinejoin="round" />
    <Path
      d="M5.6 13.7H26.4M4 18.4H28M12.9 9L11.4 23M19.1 9L20.6 23"
      stroke={ink.paper}
      strokeWidth={1.1}
      opacity={0.85}
    />
  </Svg>
);

/** A pylon of the grid. */
export const PylonPicture = ({ color, size = 32 }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 32 32" fill="none">
    <Path d="M5 10.5L16 3L27 10.5ZM7 17.5L16 11.5L25 17.5Z" fill={pale(color)} />
    <G stroke={color} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round">
      <Path d="M9.5 29L14.3 3H17.7L22.5 29" />
      <Path d="M5 10.5H27M7 17.5H25" />
      <Path d="M11.6 17.5L21.5 24.5M20.4 17.5L10.5 24.5" strokeWidth={1.5} />
    </G>
    <Path d="M5 10.5V13M27 10.5V13M7 17.5V20M25 17.5V20" stroke={deep(color)} strokeWidth={2} strokeLinecap="round" />
  </Svg>
);

/** A house with light in its door. */
export const HousePicture = ({ color, size = 32 }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 32 32" fill="none">
    <Path d="M6 13V27A1.5 1.5 0 0 0 7.5 28.5H24.5A1.5 1.5 0 0 0 26 27V13L16 5Z" fill={pale(color)} />
    <Path d="M22 5H25V10L22 7.6Z" fill={deep(color)} />
    <Path d="M3.5 14.5L16 4.5L28.5 14.5" stroke={color} strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" />
    <Path d="M17.2 13.5L11.8 20.6H15.4L14.6 25.5L20.2 18.2H16.5Z" fill={color} />
  </Svg>
);

/** A generator: any producer beside the inverters. */
export const GeneratorPicture = ({ color, size = 32 }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 32 32" fill="none">
    <Path d="M8.5 10V5.5H13" stroke={deep(color)} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
    <Rect x={2.5} y={10} width={27} height={15.5} rx={3} fill={color} />
    <Path d="M6 28H26" stroke={deep(color)} strokeWidth={2} strokeLinecap="round" />
    <Path d="M17.4 11.8L11.8 18.6H15.4L14.6 23.6L20.2 16.8H16.6Z" fill={ink.paper} />
    <Path d="M23.5 14.5H26M23.5 17.8H26M23.5 21H26" stroke={pale(color)} strokeWidth={1.4} strokeLinecap="round" />
  </Svg>
);

interface BatteryProps extends Props {
  /** What shows where the battery is empty. */
  shellColor: string;
  isFull?: boolean;
}

/**
 * A lying battery. Its charge is drawn over it: 28 wide from 0.4 and 17.5 high from 7 at size 32, 60 wide and 34.5 high
 * from 14.5 at size 64.
 */
export const BatteryPicture = ({ color, shellColor, isFull = false, size = 32 }: BatteryProps) => {
  const body = size === 32 ? { width: 28, y: 7, height: 17.5, rx: 3 } : { width: 60, y: 14.5, height: 34.5, rx: 6 };
  const pole = {
    x: body.width + 1.2,
    width: size / 40 + 1.2,
    y: body.y + body.height * 0.3,
    height: body.height * 0.4,
  };
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`} fill="none">
      <Rect x={0.4} {...body} fill={shellColor} />
      <Rect {...pole} rx={size / 40} fill={isFull ? color : mix(shellColor, color, 0.5)} />
    </Svg>
  );
};

/** An inverter on its wall. */
export const InverterPicture = ({ color, size = 60 }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 60 60" fill="none">
    <Rect
      x={1}
      y={1}
      width={58}
      height={58}
      rx={12}
      fill={ink.paper}
      stroke={mix(color, ink.paper, 0.55)}
      strokeWidth={2}
    />
    <Rect x={8} y={8} width={44} height={28} rx={6} fill={color} />
    <Path
      d="M17 22C19.2 14.6 25.4 14.6 30 22S40.8 29.4 43 22"
      stroke={ink.paper}
      strokeWidth={3}
      strokeLinecap="round"
    />
    <Path d="M10 44H32M10 50H24" stroke={mix(color, ink.paper, 0.6)} strokeWidth={2.4} strokeLinecap="round" />
    <Circle cx={46} cy={47} r={4} fill={mix(color, ink.paper, 0.3)} />
  </Svg>
);
