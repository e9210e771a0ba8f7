/*
 * Gives both GradientText implementations the same props and default colours.
 */
import type { TextProps } from 'react-native';
import { has } from '@/theme/has';
import { ink } from '@/theme/ink';

export interface GradientTextProps extends TextProps {
  /** From top to bottom. */
  colors?: readonly [string, string];
}

/**
 * Chosen once at load, top colour first.
 */
export const gradientColors: readonly [string, string] = has('oneColorDiagrams')
  ? [ink.plum, ink.coral]
  : [ink.orchid, ink.sky];
