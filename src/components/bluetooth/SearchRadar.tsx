import type { ReactNode } from 'react';
import { Animated, View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Drawing } from '@/platform/Drawing';
import appTheme from '@/theme/appTheme';
import { useLoop } from '../kit/useLoop';

const size = 104;
const middle = size / 2;
const turnTime = 5300;

const disc = (radius: number) => ({
  d: `M${middle} ${middle - radius}a${radius} ${radius} 0 1 0 .1 0Z`,
  fill: appTheme.buttonColor,
  opacity: 0.08,
});
const discs = [28, 40, 52].map(disc);

const rim = (degrees: number) => {
  const angle = (degrees * Math.PI) / 180;
  return `${middle + middle * Math.cos(angle)} ${middle + middle * Math.sin(angle)}`;
};
/** The beam fades towards its tail. */
const beam = Array.from({ length: 8 }, (_, slice) => ({
  d: `M${middle} ${middle}L${rim(10 * slice)}A${middle} ${middle} 0 0 1 ${rim(10 * slice + 10)}Z`,
  fill: appTheme.buttonColor,
  opacity: 0.04 * (slice + 1),
}));

/** Turns as long as something is being looked for; its children stand in the middle. */
export function SearchRadar({ children }: { children?: ReactNode }) {
  const turn = useLoop(turnTime).interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View style={styles.radar} aria-hidden>
      <Drawing width={size} height={size} paths={discs} style={styles.layer} />
      <Animated.View style={[styles.layer, { transform: [{ rotate: turn }] }]}>
        <Drawing width={size} height={size} paths={beam} style={styles.radar} />
      </Animated.View>
      <View>{children}</View>
    </View>
  );
}

const styles = myStyleSheet.create({
  radar: { width: size, height: size, alignItems: 'center', justifyContent: 'center' },
  layer: { position: 'absolute', width: size, height: size },
});
