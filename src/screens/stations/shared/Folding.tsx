import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { useLastKnown } from '@/core/fetch/useLastKnown';
import { useReducedMotion } from '@/platform/reducedMotion';

const DURATION_MS = 200;

interface FoldingProps {
  isShown: boolean;
  children: ReactNode;
}

/** What kept its room while it was not known whether it belongs here, and folds up when it does not. */
export function Folding({ isShown, children }: FoldingProps) {
  const isStill = useReducedMotion();
  const [height] = useState(() => new Animated.Value(0));
  const [isGone, setGone] = useState(!isShown);
  const lastHeight = useRef(0);
  const content = useLastKnown(isShown ? children : undefined);
  if (isShown && isGone) setGone(false);

  useLayoutEffect(() => {
    if (isShown) return;
    height.setValue(lastHeight.current);
    const run = Animated.timing(height, { toValue: 0, duration: isStill ? 0 : DURATION_MS, useNativeDriver: false });
    run.start(({ finished }) => finished && setGone(true));
    return () => run.stop();
  }, [isShown, isStill, height]);

  if (isGone) return null;
  return (
    <Animated.View
      aria-hidden={!isShown}
      onLayout={({ nativeEvent }) => {
        if (isShown) lastHeight.current = nativeEvent.layout.height;
      }}
      style={!isShown && { height, overflow: 'hidden', pointerEvents: 'none' }}
    >
      {content}
    </Animated.View>
  );
}
