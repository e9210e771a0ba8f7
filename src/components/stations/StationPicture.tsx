import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { useAccent } from '@/components/kit/accent';
import { ink } from '@/theme/ink';
import { mix } from '@/theme/pictures/shades';

interface StationPictureProps {
  width?: number | string;
  height?: number | string;
}

/** A house with a solar roof, for a station without a photo. Sky and ground fill a box of any shape. */
export function StationPicture({ width = '100%', height = '100%' }: StationPictureProps) {
  const { buttonColor } = useAccent();
  const tint = (share: number) => mix(buttonColor, ink.paper, share);
  return (
    <Svg width={width} height={height} viewBox="0 0 60 60" fill="none" aria-hidden>
      <Rect x={-120} y={-120} width={300} height={300} fill={tint(0.86)} />
      <Circle cx={46} cy={15} r={5.5} fill="#FFC861" />
      <Path d="M-120 48Q0 40 60 46T180 48V180H-120Z" fill={tint(0.68)} />
      <Path d="M14 30H46V50H14Z" fill={ink.paper} />
      <Path d="M26 38H34V50H26Z" fill={tint(0.5)} />
      <Path d="M37 36H43V42H37ZM17 36H23V42H17Z" fill={tint(0.72)} />
      <Path d="M17 16H43L51 32H9Z" fill={buttonColor} />
      <G stroke={ink.paper} strokeWidth={0.8} opacity={0.75}>
        <Path d="M14.3 21.3H45.7M11.7 26.6H48.3M25.7 16L23 32M34.3 16L37 32" />
      </G>
    </Svg>
  );
}
