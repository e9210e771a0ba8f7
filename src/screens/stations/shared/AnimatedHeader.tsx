import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

interface AnimatedHeaderProps {
  /** The page has been scrolled past the header, which now sticks to its top. */
  isStuck: boolean;
  children: ReactNode;
}

/** From here on the page is a column in the window: a bar as wide as the column would stick out. */
const WIDE = 700;

/** The upper part of the card below it; stuck to the top of the page it becomes a bar. Both take the same room. */
export function AnimatedHeader({ isStuck, children }: AnimatedHeaderProps) {
  const isWide = useWindowDimensions().width >= WIDE;
  return (
    <View style={[styles.header, isStuck ? [styles.bar, isWide && styles.wideBar] : styles.card]}>{children}</View>
  );
}

const styles = myStyleSheet.create({
  header: { paddingTop: 16, paddingHorizontal: 16, paddingBottom: 8, backgroundColor: ink.paper },
  card: { marginTop: 16, marginHorizontal: 16, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  wideBar: { marginHorizontal: 16, paddingHorizontal: 16, borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
  bar: { marginBottom: 16, paddingHorizontal: 32, boxShadow: '0 2px 4px rgba(0, 0, 0, 0.06)' },
});
