import { G, Path, Rect } from 'react-native-svg';
import { outline, Scene, tint } from '@/components/kit/pictures/Scene';

/** New firmware on its way into an inverter. */
export const UpgradePicture = () => (
  <Scene>
    <Rect {...outline} x={42} y={58} width={66} height={62} rx={8} />
    <Rect x={54} y={70} width={42} height={18} rx={3} fill={tint(0.75)} />
    <G stroke={tint(0.5)} strokeWidth={2.5} strokeLinecap="round">
      <Path d="M54 100h20M54 108h12" />
    </G>
    <Path
      d="M75 18v30M62 36l13 13 13-13"
      fill="none"
      stroke={tint(0)}
      strokeWidth={6}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Scene>
);
