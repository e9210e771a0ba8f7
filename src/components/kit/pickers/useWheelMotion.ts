import type { UseWheelMotion } from './useWheelMotion.types';

export const useWheelMotion: UseWheelMotion = (_view, itemHeight, { onGrab, onMove, onStop }) => ({
  snapToInterval: itemHeight,
  scrollEventThrottle: 16,
  onScrollBeginDrag: onGrab,
  onScroll: ({ nativeEvent }) => onMove(nativeEvent.contentOffset.y),
  onScrollEndDrag: ({ nativeEvent }) => {
    // Let go without a swing: no momentum follows that would report the end.
    if (!nativeEvent.velocity?.y) onStop(nativeEvent.contentOffset.y);
  },
  onMomentumScrollEnd: ({ nativeEvent }) => onStop(nativeEvent.contentOffset.y),
});
