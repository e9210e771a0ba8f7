import type { ReactNode } from 'react';
import { View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

interface AnimatedHeaderProps {
  /** The page has been scrolled past the header, which now sticks to its top. */
  isStuck: boolean;
  children: ReactNode;
}

/** The upper part of the card below it; stuck to the top of the page it becomes a bar. Both take the same room. */
export const AnimatedHeader = ({ isStuck, children }: AnimatedHeaderProps) => (
  <View style={[styles.header, isStuck ? styles.bar : styles.card]}>{children}</View>
);

const styles = myStyleSheet.create({
  header: { paddingTop: 16, paddingHorizontal: 16, paddingBottom: 8, backgroundColor: ink.paper },
  card: { marginTop: 16, marginHorizontal: 16, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  bar: { marginBottom: 16, paddingHorizontal: 32, boxShadow: '0 2px 4px rgba(0, 0, 0, 0.06)' },
});
