import Svg, { Circle, Path, Rect } from 'react-native-svg';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { mix } from '@/theme/pictures/shades';

const color = appTheme.buttonColor;
const bars =
  'M92 52v36M97 52v36M104 52v36M108 52v36M115 52v36M122 52v36M126 52v36M133 52v36M138 52v36M145 52v36M149 52v36';

/** A communication stick from the front, perhaps with a barcode, or with its button marked. */
export const StickPicture = ({ hasBarcode = false, hasButton = false, width = 246 }) => (
  <Svg width={width} height={(width / 246) * 140} viewBox="0 0 246 140" fill="none" aria-hidden>
    <Rect width={246} height={140} rx={8} fill={mix(color, ink.paper, 0.92)} />
    <Rect x={28} y={52} width={28} height={36} rx={3} fill={ink.disabled} />
    <Rect
      x={56}
      y={34}
      width={158}
      height={72}
      rx={14}
      fill={ink.paper}
      stroke={mix(color, ink.paper, 0.5)}
      strokeWidth={2}
    />
    {hasBarcode && (
      <>
        <Path d={bars} stroke={ink.strong} strokeWidth={2.5} />
        <Rect x={82} y={44} width={77} height={52} rx={6} stroke={color} strokeWidth={2} />
      </>
    )}
    {hasButton && (
      <>
        <Circle cx={120} cy={70} r={10} fill={color} />
        <Circle cx={120} cy={70} r={19} stroke={ink.error} strokeWidth={3} />
      </>
    )}
    {[58, 70, 82].map((y) => (
      <Circle key={y} cx={188} cy={y} r={3.5} fill={mix(color, ink.paper, 0.4)} />
    ))}
  </Svg>
);
