import type { StyleProp, ViewStyle } from 'react-native';
import { Gradient } from '@/platform/Gradient';

interface BatteryBarProps {
  /** Size of a full bar: the room inside the battery drawing. */
  width: number;
  height: number;
  /** State of charge in percent; null when it is not known or not to be shown. */
  soc: number | null;
  /** Width of the bar when `soc` is null. */
  unknownWidth: number;
  /** A lower charge than this is drawn like it, so that it can be seen; 0 stays empty. */
  leastShown?: number;
  /** From top to bottom. */
  colors: readonly [string, string];
  style?: StyleProp<ViewStyle>;
}

/** The charge drawn over a battery. */
export function BatteryBar({ width, height, soc, unknownWidth, leastShown = 5, colors, style }: BatteryBarProps) {
  const filled = soc === null ? unknownWidth : soc && (Math.max(soc, leastShown) / 100) * width;
  return <Gradient colors={colors} style={[{ width: filled, height }, style]} />;
}
