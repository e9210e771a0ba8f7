import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useEffect, useEffectEvent } from 'react';

import type { AnimationProps } from './Animation.types';
import { useReducedMotion } from './reducedMotion';

export function Animation({ source, loop = true, speed = 1, autoPlay = true, style, onFinish }: AnimationProps) {
  const isStill = useReducedMotion();
  const finish = useEffectEvent(() => onFinish?.());

  useEffect(() => {
    if (isStill && autoPlay && !loop) finish();
  }, [isStill, autoPlay, loop]);

  return (
    <LottieView
      source={source as AnimationObject}
      loop={loop}
      speed={speed}
      autoPlay={autoPlay && !isStill}
      progress={isStill && !loop ? 1 : 0}
      onAnimationFinish={(isCancelled) => !isCancelled && onFinish?.()}
      style={style}
    />
  );
}
