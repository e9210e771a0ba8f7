import type { ReactNode } from 'react';
import { Animated, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useLoop } from '@/components/kit/useLoop';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

interface CheckRingProps {
  size: number;
  isTurning: boolean;
  /** Stands on the white disc in the middle. */
  children?: ReactNode;
}

/** A ring on a coloured ground that turns while a device is checked. */
export function CheckRing({ size, isTurning, children }: CheckRingProps) {
  const disc = (size * 170) / 259;
  return (
    <View style={[styles.ring, { width: size, height: size }]}>
      {isTurning ? <TurningRing size={size} /> : <Ring size={size} />}
      <View style={[styles.disc, { width: disc, height: disc, borderRadius: disc / 2 }]}>{children}</View>
    </View>
  );
}

const Ring = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 259 259" fill="none" style={styles.layer}>
    <Circle cx={129.5} cy={129.5} r={124} stroke={ink.paper} strokeWidth={3} opacity={0.35} />
    <Circle
      cx={129.5}
      cy={129.5}
      r={124}
      stroke={ink.paper}
      strokeWidth={7}
      strokeLinecap="round"
      strokeDasharray={[150, 239.6]}
    />
  </Svg>
);

function TurningRing({ size }: { size: number }) {
  const rotate = useLoop(1000).interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={[styles.layer, { width: size, height: size, transform: [{ rotate }] }]}>
      <Ring size={size} />
    </Animated.View>
  );
}

const styles = myStyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  layer: { position: 'absolute' },
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: ink.paper },
});
