import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '../brand/themeV1';

/** Buttons that stay in view below a legacy page. */
export const FootV1 = ({ children }: { children: ReactNode }) => (
  <View style={[styles.foot, { paddingBottom: useSafeBottomHeight() }]}>{children}</View>
);

const styles = myStyleSheet.create({
  foot: { gap: 12, paddingTop: 12, paddingHorizontal: themeV1.contentPadding },
});
