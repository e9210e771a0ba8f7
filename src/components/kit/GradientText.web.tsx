import { Text, type TextStyle } from 'react-native';
import { type GradientTextProps, gradientColors } from './GradientText.types';

/** A text filled with a gradient. */
export const GradientText = ({ colors = gradientColors, style, ...props }: GradientTextProps) => (
  <Text
    {...props}
    style={[
      style,
      {
        backgroundImage: `linear-gradient(${colors.join()})`,
        backgroundClip: 'text',
        color: 'transparent',
      } as TextStyle,
    ]}
  />
);
