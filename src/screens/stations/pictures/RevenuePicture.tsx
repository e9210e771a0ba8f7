import Svg, { Circle, Path, Rect } from 'react-native-svg';
import appTheme from '@/theme/appTheme';

const color = appTheme.buttonColor;

const drawings = {
  today: (
    <>
      <Circle cx={34} cy={34} r={12} fill={color} />
      <Path
        d="M34 12V17M18.4 18.4L22 22M12 34H17M49.6 18.4L46 22M18.4 49.6L22 46"
        stroke={color}
        strokeWidth={4}
        strokeLinecap="round"
      />
    </>
  ),
  yesterday: (
    <>
      <Circle cx={36} cy={36} r={20} stroke={color} strokeWidth={5} />
      <Path d="M36 25V36L28 41" stroke={color} strokeWidth={4} strokeLinecap="round" strokeLinejoin="round" />
    </>
  ),
  total: (
    <>
      <Rect x={14} y={40} width={9} height={16} rx={2} fill={color} />
      <Rect x={27} y={29} width={9} height={27} rx={2} fill={color} />
      <Rect x={40} y={18} width={9} height={38} rx={2} fill={color} />
    </>
  ),
};

/** A pale picture in the corner of a revenue tile. */
export const RevenuePicture = ({ period }: { period: keyof typeof drawings }) => (
  <Svg width={46} height={46} viewBox="0 0 56 56" fill="none" opacity={0.12}>
    {drawings[period]}
  </Svg>
);
