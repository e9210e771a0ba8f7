import type { ReactNode } from 'react';
import { View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';

/** What stands at both ends of a line, or below each other where it is too long. */
export const EntryLine = ({ children }: { children: ReactNode }) => <View style={styles.line}>{children}</View>;

const styles = myStyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
});
