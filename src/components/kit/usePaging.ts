import { useEffect, useRef } from 'react';
import { Platform, type ScrollViewProps } from 'react-native';

/** Makes a scroll view turn whole pages sideways; `onSettle` gets the place at which it has come to rest. */
export function usePaging(onSettle: (x: number) => void): ScrollViewProps {
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(settling.current), []);

  return {
    horizontal: true,
    pagingEnabled: true,
    showsHorizontalScrollIndicator: false,
    onMomentumScrollEnd: ({ nativeEvent }) => onSettle(nativeEvent.contentOffset.x),
    scrollEventThrottle: 16,
    // Browsers do not tell when the movement ends.
    onScroll: ({ nativeEvent }) => {
      if (Platform.OS !== 'web') return;
      clearTimeout(settling.current);
      settling.current = setTimeout(() => onSettle(nativeEvent.contentOffset.x), 120);
    },
  };
}
