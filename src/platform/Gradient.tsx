import { LinearGradient } from 'expo-linear-gradient';
import type { GradientProps } from './Gradient.types';

/** Fills its box with colours that run into each other. */
export const Gradient = ({ isAcross = false, ...props }: GradientProps) => (
  <LinearGradient {...props} start={{ x: 0, y: 0 }} end={isAcross ? { x: 1, y: 0 } : { x: 0, y: 1 }} />
);
