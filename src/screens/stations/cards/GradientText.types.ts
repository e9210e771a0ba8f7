import type { TextProps } from 'react-native';
import { has } from '@/theme/has';

export interface GradientTextProps extends TextProps {
  /** From top to bottom. */
  colors?: readonly [string, string];
}

export const gradientColors: readonly [string, string] = has('oneColorDiagrams')
  ? ['#674DA1', '#D2625F']
  : ['#AB70F5', '#35A4FF'];
