/*
 * Lays out a gallery page: Examples scrolls its children in one padded column, and Example puts a
 * small caption above whatever it is given. Spacing comes from gap in the shared styles, so the
 * components shown need no margins of their own.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import appTheme from '@/theme/appTheme';

/** A scrolling page of examples. */
export function Examples({ children }: { children: ReactNode }) {
  return <ScrollView contentContainerStyle={styles.page}>{children}</ScrollView>;
}

/** One component in one state, under a caption. */
export function Example({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.example}>
      <Text style={styles.title}>{title}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  example: { gap: 8 },
  title: { fontSize: 12, lineHeight: 16, color: appTheme.fontSecondary },
});
