import type { ReactElement } from 'react';
import { View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { PageBoundary } from './PageBoundary';
import { ReturnedFocus } from './ReturnedFocus';

interface PageLayoutProps {
  children: ReactElement;
  options: { headerShown?: boolean };
}

/** In a wide window a page keeps a width at which its rows can be read at a glance; its header goes on to the edges. */
export const pageLayout = ({ children, options }: PageLayoutProps) =>
  options.headerShown ? (
    <View style={styles.page}>
      <PageBoundary>
        <ReturnedFocus />
        {children}
      </PageBoundary>
    </View>
  ) : (
    <PageBoundary>
      <ReturnedFocus />
      {children}
    </PageBoundary>
  );

const styles = myStyleSheet.create({ page: { flex: 1, width: '100%', maxWidth: 640, alignSelf: 'center' } });
