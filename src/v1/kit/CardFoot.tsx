import type { ReactNode } from 'react';
import { View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '../brand/themeV1';

/** What can be done with the record of a card, in a row at its end. */
export const CardFoot = ({ children }: { children: ReactNode }) => <View style={styles.foot}>{children}</View>;

const styles = myStyleSheet.create({
  foot: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 24,
    paddingVertical: 12,
    paddingHorizontal: themeV1.contentPadding,
    borderTopWidth: 1,
    borderColor: themeV1.listLineColor,
  },
});
