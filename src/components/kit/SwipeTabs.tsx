import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Platform, ScrollView, Text, View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { PressArea } from './PressArea';
import { usePaging } from './usePaging';

interface SwipeTabsProps {
  titles: readonly string[];
  index: number;
  onIndexChange: (index: number) => void;
  /** One page for each title. */
  children: readonly ReactNode[];
}

/** Pages side by side within a page, changed by a press on their titles, by swiping or with the arrow keys. */
export function SwipeTabs({ titles, index, onIndexChange, children }: SwipeTabsProps) {
  const scrollView = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);

  useEffect(() => scrollView.current?.scrollTo({ x: index * width }), [index, width]);

  const paging = usePaging((x) => {
    const reached = Math.round(x / width);
    if (width && reached !== index) onIndexChange(reached);
  });

  return (
    <View style={styles.tabs}>
      <TabBar titles={titles} index={index} onIndexChange={onIndexChange} />
      <ScrollView
        ref={scrollView}
        {...paging}
        contentContainerStyle={styles.pages}
        onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
      >
        {children.map((page, i) => (
          <View
            key={titles[i]}
            role="tabpanel"
            aria-label={titles[i]}
            aria-hidden={i !== index}
            style={[styles.page, { width }]}
          >
            {page}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

function TabBar({ titles, index, onIndexChange }: Omit<SwipeTabsProps, 'children'>) {
  const tabs = useRef<(View | null)[]>([]);

  const moveBy = (step: number) => {
    const next = (index + step + titles.length) % titles.length;
    onIndexChange(next);
    tabs.current[next]?.focus();
  };
  const keys = Platform.OS === 'web' && {
    onKeyDown: ({ key }: { key: string }) => {
      if (key === 'ArrowLeft') moveBy(-1);
      if (key === 'ArrowRight') moveBy(1);
    },
  };

  return (
    <View role="tablist" style={styles.bar}>
      {titles.map((title, i) => (
        <PressArea
          key={title}
          ref={(tab) => {
            tabs.current[i] = tab;
          }}
          role="tab"
          shade="area"
          aria-selected={i === index}
          tabIndex={i === index ? 0 : -1}
          onPress={() => onIndexChange(i)}
          {...keys}
          style={styles.tab}
        >
          <Text style={[styles.title, i === index && styles.activeTitle]}>{title}</Text>
          <View style={[styles.mark, i === index && styles.activeMark]} />
        </PressArea>
      ))}
    </View>
  );
}

const styles = myStyleSheet.create({
  tabs: { flex: 1 },
  // Each page scrolls by itself.
  pages: { height: '100%' },
  page: { height: '100%' },
  bar: { flexDirection: 'row' },
  tab: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8, paddingTop: 8 },
  title: { fontSize: 14, lineHeight: 20, color: appTheme.fontSecondary, textAlign: 'center' },
  activeTitle: { fontWeight: 'bold', color: appTheme.buttonColor },
  mark: { width: 24, height: 2, marginTop: 6, borderRadius: 1 },
  activeMark: { backgroundColor: appTheme.buttonColor },
});
