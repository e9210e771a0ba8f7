import { Circle, G, Path } from 'react-native-svg';
import { ink } from '@/theme/ink';
import { Scene, tint } from './Scene';

/** Nothing here yet: a solar panel under a pale sun. */
export const EmptyPicture = () => (
  <Scene>
    <Circle cx={102} cy={42} r={13} fill={tint(0.72)} />
    <Path d="M72 96H78V126H72Z" fill="#c9ced8" />
    <Path d="M60 123H90V128H60Z" fill="#b9bfcb" />
    <Path d="M40 58H110L120 100H30Z" fill={ink.paper} stroke={tint(0.5)} strokeWidth={2.5} strokeLinejoin="round" />
    <G stroke={tint(0.72)} strokeWidth={2}>
      <Path d="M36.7 72H113.3M33.3 86H116.7" />
      <Path d="M63.3 58L60 100M86.7 58L90 100" />
    </G>
  </Scene>
);
