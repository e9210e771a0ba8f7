import type { ReactElement } from 'react';
import { View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { PageBoundary } from './PageBoundary';

interface PageLayoutProps {
  children: ReactElement;
  options: { headerShown?: boolean };
}

/** In a wide window a page keeps a width at which its rows can be read at a glance; its header goes on to the edges. */
export const pageLayout = ({ children, options }: PageLayoutProps) =>
  options.headerShown ? (
    <View style={styles.page}>
      <PageBoundary>{children}</PageBoundary>
    </View>
  ) : (
    <PageBoundary>{children}</PageBoundary>
  );

const styles = myStyleSheet.create({ page: { flex: 1, width: '100%', maxWidth: 640, alignSelf: 'center' } });
