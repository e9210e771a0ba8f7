import { View, type ViewStyle } from 'react-native';
import type { GradientProps } from './Gradient.types';

/** Fills its box with colours that run into each other. */
export function Gradient({ colors, isAcross = false, style, children }: GradientProps) {
  const backgroundImage = `linear-gradient(${isAcross ? 90 : 180}deg, ${colors.join(', ')})`;
  return <View style={[style, { backgroundImage } as ViewStyle]}>{children}</View>;
}
