import type { ReactNode } from 'react';
import { AccessibilityInfo, Animated } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';

interface BouncingIconProps {
  /** 0 at rest; on its way to 1 the icon bounces and wobbles once. */
  run: Animated.Value;
  children: ReactNode;
}

const inputRange = [0, 0.25, 0.5, 0.75, 1];
const scales = [1, 0.75, 0.95, 1.1, 1];
const turns = ['0deg', '12deg', '-12deg', '-35deg', '0deg'];

export function BouncingIcon({ run, children }: BouncingIconProps) {
  const scale = run.interpolate({ inputRange, outputRange: scales });
  const rotate = run.interpolate({ inputRange, outputRange: turns });
  return <Animated.View style={[styles.box, { transform: [{ scale }, { rotate }] }]}>{children}</Animated.View>;
}

/** Moves the icon once, unless the system asks for less motion. */
export async function bounce(run: Animated.Value): Promise<void> {
  if (await AccessibilityInfo.isReduceMotionEnabled()) return;
  const spring = { toValue: 1, stiffness: 85, damping: 11, mass: 1.4, useNativeDriver: false };
  Animated.spring(run, spring).start(() => run.setValue(0));
}

const styles = myStyleSheet.create({ box: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' } });
