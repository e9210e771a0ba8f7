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

interface SlideInProps {
  isOn?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Moves its content up from below the screen when it appears, unless the system asks for less motion. */
export function SlideIn({ isOn = true, style, children }: SlideInProps) {
  const { height } = useWindowDimensions();
  const [way] = useState(() => new Animated.Value(isOn ? 1 : 0));

  useEffect(() => {
    let isHere = true;
    void AccessibilityInfo.isReduceMotionEnabled().then((isReduced) => {
      if (!isHere) return;
      const duration = isReduced ? 0 : 250;
      const easing = Easing.out(Easing.cubic);
      Animated.timing(way, { toValue: 0, duration, easing, useNativeDriver: Platform.OS !== 'web' }).start();
    });
    return () => {
      isHere = false;
    };
  }, [way]);

  return (
    <Animated.View style={[style, { transform: [{ translateY: Animated.multiply(way, height) }] }]}>
      {children}
    </Animated.View>
  );
}
