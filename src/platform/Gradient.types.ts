import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface GradientProps {
  colors: readonly [string, string, ...string[]];
  /** From left to right instead of from top to bottom. */
  isAcross?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
