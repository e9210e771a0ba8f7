import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';

import type { AnimationProps } from './Animation.types';
import { useReducedMotion } from './reducedMotion';

export function Animation({ source, loop = true, speed = 1, autoPlay = true, style, onFinish }: AnimationProps) {
  const container = useRef<View>(null);
  const isStill = useReducedMotion();
  const finish = useEffectEvent(() => onFinish?.());

  useEffect(() => {
    let animation: AnimationItem | undefined;
    let isGone = false;

    import('lottie-web/build/player/lottie_light')
      .then(({ default: lottie }) => {
        if (isGone) return;
        animation = lottie.loadAnimation({
          container: container.current as unknown as HTMLElement,
          animationData: structuredClone(source), // the player writes into it
          loop,
          autoplay: autoPlay && !isStill,
        });
        animation.setSpeed(speed);
        animation.addEventListener('complete', finish);
        if (isStill && autoPlay && !loop) {
          animation.goToAndStop(animation.totalFrames - 1, true);
          finish();
        }
      })
      .catch(() => !isGone && finish()); // without its player the picture stays empty, but nobody waits for it

    return () => {
      isGone = true;
      animation?.destroy();
    };
  }, [source, loop, speed, autoPlay, isStill]);

  return <View ref={container} aria-hidden style={style} />;
}
