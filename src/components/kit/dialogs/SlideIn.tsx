import { type ReactNode, useEffect, useState } from 'react';
import {
  AccessibilityInfo,
  Animated,
  Easing,
  Platform,
  type StyleProp,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { LEAVE_MS, useIsLeaving } from '@/platform/FadingLayer';

interface SlideInProps {
  isOn?: boolean;
  /** From the right edge of the screen instead of from below. */
  isAside?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Moves its content in from outside the screen when it appears and back when its layer closes, unless the system asks for less motion. */
export function SlideIn({ isOn = true, isAside = false, style, children }: SlideInProps) {
  const { width, height } = useWindowDimensions();
  const isLeaving = useIsLeaving();
  const [way] = useState(() => new Animated.Value(isOn ? 1 : 0));

  useEffect(() => {
    if (!isOn) return;
    let isCurrent = true;
    void AccessibilityInfo.isReduceMotionEnabled().then((isReduced) => {
      if (!isCurrent) return;
      const move = isLeaving
        ? { toValue: 1, duration: LEAVE_MS, easing: Easing.in(Easing.cubic) }
        : { toValue: 0, duration: 250, easing: Easing.out(Easing.cubic) };
      if (!isReduced) Animated.timing(way, { ...move, useNativeDriver: Platform.OS !== 'web' }).start();
      else if (!isLeaving) way.setValue(0);
    });
    return () => {
      isCurrent = false;
    };
  }, [way, isOn, isLeaving]);

  const move = isAside ? { translateX: Animated.multiply(way, width) } : { translateY: Animated.multiply(way, height) };
  return <Animated.View style={[style, { transform: [move] }]}>{children}</Animated.View>;
}
