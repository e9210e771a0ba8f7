import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Platform, type StyleProp, type TextStyle } from 'react-native';
import { useReducedMotion } from '@/platform/reducedMotion';

const DURATION_MS = 120;
/** From the middle of an empty field up to its place above a value. */
const WAY = 14;

interface FieldTitleProps {
  /** Stands above a value, in smaller letters. */
  isSmall: boolean;
  style: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** A field's title, which glides to the place and size that it has next. */
export function FieldTitle({ isSmall, style, children }: FieldTitleProps) {
  const isStill = useReducedMotion();
  const [progress] = useState(() => new Animated.Value(1));
  const wasSmall = useRef(isSmall);

  // Before it is seen at its new place.
  useLayoutEffect(() => {
    if (wasSmall.current === isSmall) return;
    wasSmall.current = isSmall;
    if (isStill) return;
    progress.setValue(0);
    Animated.timing(progress, { toValue: 1, duration: DURATION_MS, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [isSmall, isStill, progress]);

  const [translateY, scale] = [isSmall ? WAY : -WAY, isSmall ? 4 / 3 : 3 / 4].map((start, place) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [start, place] }),
  );
  return (
    <Animated.Text style={[style, { transformOrigin: 'left', transform: [{ translateY }, { scale }] }]}>
      {children}
    </Animated.Text>
  );
}
