import type { StyleProp, ViewStyle } from 'react-native';

interface DrawingPath {
  d: string;
  fill?: string;
  stroke?: string;
  strokeWidth?: number;
  opacity?: number;
  transform?: string;
}

export interface DrawingProps {
  width: number;
  height: number;
  paths: readonly DrawingPath[];
  /** How it fits into a box of another shape, in the words of SVG: centred and whole unless told otherwise. */
  fit?: 'xMidYMid meet' | 'xMidYMax meet' | 'none';
  /** Gives it its size. */
  style: StyleProp<ViewStyle>;
}
