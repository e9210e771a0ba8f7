import type { ReactNode } from 'react';
import Svg, { Circle, Ellipse } from 'react-native-svg';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { mix } from '@/theme/pictures/shades';

/** The edition's colour, lighter by a share. */
export const tint = (share: number) => mix(appTheme.buttonColor, ink.paper, share);

export const outline = { fill: ink.paper, stroke: tint(0.5), strokeWidth: 2.5, strokeLinejoin: 'round' } as const;

/** The ground that all pictures of empty pages share, 150 large. */
export const Scene = ({ children }: { children: ReactNode }) => (
  <Svg width={150} height={150} viewBox="0 0 150 150" fill="none" aria-hidden>
    <Circle cx={75} cy={70} r={56} fill={tint(0.9)} />
    <Ellipse cx={75} cy={128} rx={46} ry={5} fill="#e9ebf0" />
    {children}
  </Svg>
);
