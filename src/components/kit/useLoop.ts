import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { useReducedMotion } from '@/platform/reducedMotion';

/** Runs from 0 to 1 again and again, `duration` ms each time; rests when the user wants less motion. */
export function useLoop(duration: number): Animated.Value {
  const [value] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();

  useEffect(() => {
    if (isStill) return;
    const run = Animated.timing(value, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver: Platform.OS !== 'web',
    });
    const loop = Animated.loop(run);
    loop.start();
    return () => loop.stop();
  }, [value, duration, isStill]);

  return value;
}
