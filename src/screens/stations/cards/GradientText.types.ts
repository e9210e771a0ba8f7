import type { TextProps } from 'react-native';
import { build } from '@/core/config/build';

export interface GradientTextProps extends TextProps {
  /** From top to bottom. */
  colors?: readonly [string, string];
}

export const gradientColors: readonly [string, string] =
  build.HEADER_KEY === 'BRV' ? ['#674DA1', '#D2625F'] : ['#AB70F5', '#35A4FF'];
