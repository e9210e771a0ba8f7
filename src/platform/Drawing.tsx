import Svg, { Path } from 'react-native-svg';
import type { DrawingProps } from './Drawing.types';

/** A still picture made of lines and areas. Lines have round ends. */
export const Drawing = ({ width, height, paths, fit, style }: DrawingProps) => (
  <Svg viewBox={`0 0 ${width} ${height}`} preserveAspectRatio={fit} style={style}>
    {paths.map((path) => (
      <Path key={path.d + path.transform} fill="none" strokeLinecap="round" strokeLinejoin="round" {...path} />
    ))}
  </Svg>
);
