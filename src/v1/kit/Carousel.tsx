import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type DimensionValue, ScrollView, View } from 'react-native';
import { PressArea } from '@/components/kit/PressArea';
import { usePaging } from '@/components/kit/usePaging';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '../brand/themeV1';

interface CarouselProps {
  /** As wide as its place without it. */
  width?: DimensionValue;
  height: number;
  showDot?: boolean;
  children: readonly ReactNode[];
}

/** Pages that are swiped round and round. */
export function Carousel({ width: ownWidth, height, showDot = true, children }: CarouselProps) {
  const scrollView = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  const count = children.length;
  const isRound = count > 1;
  /** The first real page: a copy of the last one stands before it, one of the first behind the last. */
  const first = isRound ? 1 : 0;
  const [place, setPlace] = useState(first);
  const pages = isRound ? [children[count - 1], ...children, children[0]] : children;

  const scrollTo = (to: number, animated: boolean) => scrollView.current?.scrollTo({ x: to * width, animated });
  const paging = usePaging((x) => {
    if (!width) return;
    const reached = Math.round(x / width);
    const real = isRound ? ((reached - 1 + count) % count) + 1 : reached;
    if (real !== reached) scrollTo(real, false);
    setPlace(real);
  });
  useEffect(() => {
    scrollView.current?.scrollTo({ x: first * width, animated: false });
    setPlace(first);
  }, [first, width]);

  return (
    <View style={{ width: ownWidth }}>
      <ScrollView
        ref={scrollView}
        {...paging}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={{ height }}
      >
        {pages.map((page, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two of the pages stand there twice
          <View key={i} aria-hidden={i !== place} style={{ width, height }}>
            {page}
          </View>
        ))}
      </ScrollView>
      {showDot && (
        <View style={styles.dots}>
          {children.map((_, i) => {
            const isShown = i + first === place;
            return (
              <PressArea
                // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
                key={i}
                aria-label={`${i + 1} / ${count}`}
                aria-selected={isShown}
                onPress={() => scrollTo(i + first, true)}
                style={styles.reach}
              >
                <View style={[styles.dot, isShown && styles.shown]} />
              </PressArea>
            );
          })}
        </View>
      )}
    </View>
  );
}

const styles = myStyleSheet.create({
  dots: { position: 'absolute', bottom: 0, alignSelf: 'center', flexDirection: 'row' },
  reach: { padding: 8 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: themeV1.whiteColor },
  shown: { backgroundColor: themeV1.blackColor },
});
